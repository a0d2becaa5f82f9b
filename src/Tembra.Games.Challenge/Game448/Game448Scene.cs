/*
 * Stages a monster that eats number stones, then a hunt for more stones to count. Build wires the
 * rounds: the feast serves the stones, the gap on a round's board is filled with the group after
 * the change, and Feeds joins the game to the feast. WriteStoneHunt then scripts the encore as an
 * opening section, one section per stone and the ending. The flow manager ties these together,
 * since it is given the stones and the sections' start times, and its methods end the sections.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.Monster;
using Tembra.Games.Sets.Newcomers;
using Tembra.Games.Sets.Rocks;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game448;

/// <summary>
/// On the savanna, a monster eats the stone with one more or one less. Afterwards six stones want counting.
/// </summary>
public sealed class Game448Scene() : ChallengeScene(448, Setting.Savanna, new OneMoreOneLess(level: 2))
{
    private const float HoleLevel = -3.5f;
    private const float BobHeight = 1.3f;

    private static readonly Vector2 Feet = new(-3, -0.8f);

    private static readonly Sprite Mound = Drawn.Sprite(
        "mound of earth",
        s => s.Bold(Curve("M-66 22Q-60-34-30-30Q0-44 30-30Q60-34 66 22Z"), Paints.Bark.Light(0.25f), 6)
    );

    private static Sprite Monster => Monsters.Of(Hue.Blue);

    public override Sprite Icon => Monster;

    protected override Line Story =>
        new("This monster munches number stones!", "¡Este monstruo come piedras con números!");

    /// <summary>
    /// Leaves just the group before the change on show, so that the group after it is still there
    /// for FillsGap to put in.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) => round with { Shown = [round.GroupBefore()] };

    protected override void Build(Stage stage)
    {
        var feast = new RockFeast(stage, Monster, Feet, scale: 1.3f);
        var boards = stage.Subjects(new() { Area = Bounds.Around(new(2.2f, 2), new(5, 3)) });
        feast.Serve(
            new()
            {
                Size = new(2.8f, 2.3f),
                Layout = Layout.Ground(y: -3.7f),
                Children = [],
            }
        );
        feast.ShowsMeals();
        foreach (var round in stage.Rounds)
            stage.FillsGap(round, boards[round.Index][0], round.Lesson.GroupAfter());
        var game = new Game_448_Override();
        stage.Feeds(game, feast);
        foreach (var option in stage.Rounds.SelectMany(round => round.Options).Where(option => !option.IsRight))
            option.Feedback.Before.Show(game.incorrectMonsterExclamationGO);
        WriteStoneHunt(stage);
    }

    private static void WriteStoneHunt(Stage stage)
    {
        // Mounds hang from this object and stones from their mounds, so the opening can show the
        // hunt, and the ending fade it, as one.
        var hunt = new SceneObject("Stone hunt", stage.Play).Hidden();
        var places = Layout.Row(HoleLevel).Places(G_44_EndGameFlowManager.StoneCount, 0);
        // The sections must exist before the flow manager, which takes their start times. Their
        // ends are methods of the manager, so those are set further down.
        Section[] taps = [.. places.Select((_, tap) => stage.Script.Section($"stone {tap + 1}"))];
        var flow = stage.Rig.Root.Add(
            new G_44_EndGameFlowManager
            {
                endGameTouchTime = [.. taps.Select(tap => tap.Start)],
                endGameObjs = [.. places.Select((place, index) => Stone(stage, hunt, place, index))],
                endTime = stage.Ending.Start,
                maxDurationTime = 20,
                endGameAudioSource = hunt.Add(new AudioSource()),
                audioClip = Sounds.Knock,
                stoneScrappingAudioClip = Sounds.Rustle,
                ParticleEffect = Fx.Sparkle.CreateHidden().Owner,
            }
        );
        hunt.Add(new PlaySfxAudio());
        // The hunt fades first, and then numbered stones appear at the same places: index 0 reads
        // 1, index 1 reads 2, and so on.
        stage.Ending.Before.Fade(hunt, 0);
        foreach (var (index, place) in places.Index())
            stage.Ending.Before.Show(stage.Standing(Counted(index + 1), place, size: 1.3f).Hidden());
        foreach (var (index, tap) in taps.Index())
        {
            tap.Speech.Say(Patter.Count(index + 1));
            tap.End = flow.ReactionAfterObjectTouch;
        }
        taps[^1].Then(stage.Ending);

        var opening = stage.Encore = stage.Script.Section("stone hunt");
        opening.Before.Hide(stage.Rounds[^1].Group).Show(hunt).Signal(flow.EndGameAnimStart);
        opening.Speech.Say(new("Look, more stones! Tap each one.", "¡Mira, más piedras! Toca cada una."));
        opening.End = flow.EndGameIntroFinished;
        // IsOpen holds from the start of the hunt until the flow has ended, so these turns cannot
        // come up during the rounds or the ending.
        foreach (var stone in flow.endGameObjs)
            stage.Key.Ending.Add(new Turn(Move.Tap(stone)) { When = () => stone.Require<Tappable>().IsOpen });
    }

    private static Sprite Counted(int number) => Holders.Stone.With(Lettering.Of(number));

    private static SceneObject Stone(Stage stage, SceneObject hunt, Vector2 place, int index)
    {
        // The mound has the higher order, 12 against 11, so the stone rises from behind it.
        var mound = stage.Prop(Mound, place, parent: hunt, order: 12);
        var stone = stage
            .Prop(Holders.Stone, place + 0.5f * Vector2.UnitY, 1.3f, mound, order: 11)
            .Hidden()
            .Touchable();
        // The times vary so that neighbours do not bob in step: index * 2 % 5 gives 0, 2, 4, 1, 3
        // for the first five stones, which makes 1.7, 2.24, 2.78, 1.97 and 2.51 seconds.
        var (rest, seconds) = (stone.LocalPosition.Y, 1.7f + 0.27f * (index * 2 % 5));
        // The clip writes the whole local position. X can be 0 because the stone shares its
        // mound's X, and the first and last keys are both the rest height, so the loop closes
        // without a jump.
        var bobbing = new AnimationClip("bob", seconds, ClipEnd.Loop).Drive(
            "",
            (thing, height) => thing.LocalPosition = new Vector2(0, height),
            (0, rest),
            (seconds / 2, rest + BobHeight),
            (seconds, rest)
        );
        // On a tap this component turns the Animator off before it sinks the stone; otherwise the
        // clip would go on writing the position as well.
        stone.Add(new G_44_EndGameInteraction { Sound = null });
        return stone.Animated(bobbing);
    }
}
