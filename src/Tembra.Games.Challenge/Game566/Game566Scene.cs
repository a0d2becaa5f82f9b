/*
 * Places two monsters with a balloon option at each hand and lets both hop after every right
 * answer. The monsters are made first because the controller needs them, and the last round then
 * signals that controller to shower them with rewards. Monsters, balloons and found numbers share
 * the same distances, so they stay lined up.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.NumberMonsters;

namespace Tembra.Games.Challenge.Game566;

/// <summary>
/// Two monsters hold a balloon in each hand, and jump for joy when the child has compared all four numbers.
/// </summary>
public sealed class Game566Scene() : ChallengeScene(566, Setting.MushroomGlade, new GreatestAndLeast(level: 2))
{
    /// <summary>
    /// A monster stands this far to each side of the middle, and its hands lie Reach to either side
    /// of it, which puts the balloons at x -4.3, -1.2, 1.2 and 4.3.
    /// </summary>
    private const float Apart = 2.75f;
    private const float Reach = 1.55f;
    private const float Hands = -1.4f;

    public override Sprite Icon => Monsters.Of(Hue.Blue);
    protected override Line Story =>
        new("The monsters have their hands full of numbers!", "¡Los monstruos tienen las manos llenas de números!");

    protected override void Build(Stage stage)
    {
        SceneObject Monster(Hue hue, float x) =>
            stage.Prop(Monsters.Of(hue), new Vector2(x, -3.2f), order: 20).Animated(Motions.Breathe);
        var (orange, blue) = (Monster(Hue.Orange, -Apart), Monster(Hue.Blue, Apart));
        var game = stage.Controller(new ChallengeController_566 { orangeMonsterPos = orange, blueMonsterPos = blue });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Balloon,
                Size = new(4.6f),
                Layout = Layout.At(
                    new(-Apart - Reach, Hands),
                    new(Reach - Apart, Hands),
                    new(Apart - Reach, Hands),
                    new(Apart + Reach, Hands)
                ) with
                {
                    Anchor = 0,
                },
            }
        );
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Giggle)
            .Play(orange, Motions.Hop)
            .Wait(0.2)
            .Play(blue, Motions.Hop)
            .Wait(0.6);
        // Added after the hops above, so that in the last round the rewards follow them.
        stage.Rounds[^1].Correct.After.Signal(game.PlayRewardsOnMonster).Wait(1.2);

        stage.HoldsFoundNumbers(Apart, Reach, Hands);
    }
}
