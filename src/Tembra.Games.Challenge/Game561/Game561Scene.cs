/*
 * Builds a table of four clocks, a cuckoo house above them, and a paper veil over each clock's
 * face. The controller never fades the clocks themselves: each round names the veil as the
 * option's fading sprite, so covering and uncovering go through it. The cuckoo and the snore take
 * turns, one hidden while the other shows.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game561;

/// <summary>
/// In the playroom, four clocks are unveiled, and the cuckoo calls when the child has found the right time.
/// </summary>
public sealed class Game561Scene() : ChallengeScene(561, Setting.Playroom, new FindTheClock(level: 1))
{
    private const float BenchLevel = -2.2f;
    private static readonly Vector2 Door = new(0, 2.3f);

    /// <summary>Comes out of the house while the cuckoo is asleep.</summary>
    private static readonly Sprite Snore = Drawn.Sprite(
        "snore",
        s => s.Line("M-50 30H-34L-50 50H-34M-18-6H6L-18 22H6M26-54H60L26-14H60", Paints.Cobalt.Dark(0.15f), 8)
    );

    protected override Line Story =>
        new("The cuckoo is still asleep! What time is it?", "El cucú se quedó dormido. ¿Qué hora es?");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_561ChallangeController { AvatarMaterial = stage.AvatarFigure() });
        stage.AvatarComesAndGoes(game.FadeAvatar);
        stage.NeverFadesOptions();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.AlarmClock,
                Layout = Layout.Table(BenchLevel),
            }
        );
        // The first round's option objects stand for the whole game. Their parents, the frames,
        // are faded, so that frame and clock go together and leave the bench to the reunited
        // answers.
        foreach (var clock in stage.Rounds[0].Options)
            stage.Ending.Before.Fade(clock.Object.Parent!, 0, seconds: 0.2);
        stage.Reunites(round => round.Answer, level: BenchLevel, step: 1.95f, size: 1.9f);
        stage.Prop(Buildings.CuckooHouse, Door, order: -5);
        var cuckoo = stage.Standing(Pictures.Bird, Door - Vector2.UnitY * 0.55f, size: 1.3f).Hidden();
        var snore = stage.Prop(Snore, Door + new Vector2(1.9f, 0.5f), order: -5).Animated(Motions.Bob);
        foreach (var (place, clock) in stage.Rounds[0].Options.Index())
            Veil(stage, game, place, clock);
        foreach (var round in stage.Rounds)
        {
            // These two steps must mirror each other, or the next question would start with the
            // cuckoo still awake.
            round.Correct.Before.Hide(snore).Show(cuckoo).Play(cuckoo, Motions.PopIn).Sound(Sounds.Coo);
            round.Correct.After.Hide(cuckoo).Show(snore);
        }
        // Nothing puts the cuckoo back here, so it stays out through the ending.
        stage.Ending.Before.Hide(snore).Show(cuckoo).Play(cuckoo, Motions.PopIn).Sound(Sounds.Coo);
    }

    /// <summary>The veil over a clock's face is all that the controller fades.</summary>
    private static void Veil(Stage stage, Game_561ChallangeController game, int place, StagedOption clock)
    {
        // The veil has the outline of the face alone, which leaves the frame uncovered. It is a
        // child of the clock and so moves and grows with it.
        var face = clock.Look!.Bare;
        var veil = stage
            .Prop(face.Silhouette(Palette.Paper), clock.Object.Position, parent: clock.Object, order: 1)
            .Unseen()
            .Veils(stage);
        // One veil serves the same place in all rounds, so each round's own option data must point
        // to it.
        foreach (var round in stage.Rounds)
        {
            round.Options[place].Data.overrideFadingSprites = [veil];
            // It may still be on its way there.
            round.Prepare(() => game.Fade(veil, 1, seconds: 0));
        }
    }
}
