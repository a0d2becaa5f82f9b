/*
 * Builds a number comparison with two monsters, each beside a balloon. Monster prepares the
 * animators before the controller is created, because the controller requires both. A right answer
 * signals PlayMonsterAnimation with the round's number, which sets a trigger that Monster has tied
 * to one of the Dances. Apart and Reach place monsters and balloons alike, so a change to either
 * shifts the pairs.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.NumberMonsters;

namespace Tembra.Games.Guided.Game566;

/// <summary>Two monsters hold up a balloon each, and dance when the child has compared their numbers.</summary>
public sealed class Game566Scene()
    : GuidedScene(566, Setting.MushroomGlade, new GreatestAndLeast(level: 2, isPair: true))
{
    private const float Apart = 3.2f;
    private const float Reach = 1.55f;
    /// <summary>
    /// The order matters: round 1 plays the first dance. The length should agree with MonsterMoves
    /// in the controller, which ignores numbers above 5.
    /// </summary>
    private static readonly AnimationClip[] Dances =
    [
        Motions.Hop,
        Motions.Wobble,
        Motions.SideToSide,
        Motions.Pulse,
        Motions.Squash,
    ];

    public override Sprite Icon => Monsters.Of(Hue.Orange);

    protected override Line Story =>
        new("These two monsters love numbers!", "¡A estos dos monstruos les encantan los números!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Override_GP_Game_566_ChallengeController
            {
                leftMonster = Monster(stage, Hue.Orange, -Apart),
                rightMonster = Monster(stage, Hue.Blue, Apart),
                tutorialId = 0,
                continuouslyOptionRotationId = 1,
                doScale = true,
            }
        );
        // The balloons hang at x -1.65 and 1.65, which is 1.55 inwards from the monsters at -3.2
        // and 3.2.
        stage.FramedOptions(
            game,
            Holders.Balloon,
            new()
            {
                Count = 2,
                Size = new(4.6f),
                Layout = Layout.At(new(Reach - Apart, -1.4f), new(Apart - Reach, -1.4f)) with { Anchor = 0 },
            }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.HoldsFoundNumbers(Apart, Reach, -1.4f);
        // Options may be listed in any order, so they are sorted from left to right before being
        // paired with the left and right monster. A tap on a monster then counts for the balloon
        // beside it.
        foreach (var round in stage.Rounds)
        foreach (
            var (balloon, monster) in round
                .Options.OrderBy(option => option.Home.X)
                .Zip([game.leftMonster, game.rightMonster])
        )
            round.AlsoTappedOn(balloon, monster.Owner);
        foreach (var round in stage.Rounds)
            round.Correct.Before.Sound(Sounds.Giggle).Signal(() => game.PlayMonsterAnimation(round.Number), "dance");
    }

    private static Animator Monster(Stage stage, Hue hue, float x)
    {
        var states = new AnimationSet(Motions.Breathe);
        // Index starts at 0 but triggers at 1, so the first dance answers to "Op1" and the fifth
        // to "Op5". Using TriggerOf here keeps the names equal to those the controller sets.
        foreach (var (index, dance) in Dances.Index())
            states.OnTrigger(Override_GP_Game_566_ChallengeController.TriggerOf(index + 1), dance);
        return stage.Prop(Monsters.Of(hue), new Vector2(x, -3.2f), order: 20).Add(new Animator { States = states });
    }
}
