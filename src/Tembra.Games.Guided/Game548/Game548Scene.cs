/*
 * Sets two jars on the ground for a question and builds the play around them. Build makes the
 * frames first, since the controller takes its green and per-round sprites from them, and then
 * hands the controller to the hand lead and the rocking hint. The first question is extended so
 * that each jar shakes just before it is named. Earns gets its reward from Home, which turns the
 * right answer's value into that many small stars.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game548;

/// <summary>
/// The child compares two jars of fallen stars, and each right answer sends a jar of them back to the sky.
/// </summary>
public sealed class Game548Scene()
    : GuidedScene(548, Setting.NightSky, new MostAndFewest(level: 3, Pictures.Star, isPair: true))
{
    public override Sprite Icon => Pictures.Star;

    protected override Line Story =>
        new("Some stars fell down. Let's send them home!", "Se cayeron unas estrellas. ¡Vamos a devolverlas al cielo!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.Jar,
            new()
            {
                Count = 2,
                Size = new(3.4f, 4),
                Layout = Layout.Ground(-3.5f),
            }
        );
        // WiggleFor cuts a duration to whole seconds before it counts cycles, so 1.2 and 1.5 both
        // give 2 * 1 = 2, and the second shake only spreads them over a longer time.
        var game = stage.Controller(
            new Override_GP_Game_548_ChallengeController
            {
                greenFrame = frames.Green,
                frameSprites = frames.ByRound,
                firstOppWiggleDuration = 1.2f,
                secondOppWiggleDuration = 1.5f,
            }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        var first = stage.Rounds[0];
        first
            .Question.Before.Wait(0.5)
            .Signal(() => game.WiggleObjectInOppOneLeft(first.Options[0].Object), "wiggle the left jar")
            .Say(new Line("Here is one jar.", "Aquí hay un frasco."))
            .Signal(() => game.WiggleObjectInOppOneRight(first.Options[1].Object), "wiggle the right jar")
            .Say(new Line("And here is another.", "Y aquí hay otro."));
        stage.Earns(round => Home(stage, round), Sounds.Magic);
    }

    /// <summary>All the stars of a round's jar, so small up there that nobody takes them for another group.</summary>
    private static SceneObject Home(Stage stage, StagedRound round)
    {
        // The stars hang from one parent because Earns takes a single object for a round.
        var (sky, count) = (new SceneObject("Stars at home", stage.Play), (int)round.Right.Choice.Value);
        // The row is fitted to a width of 9.4 from -4.7: with 4 stars at round index 0, x runs
        // from 9.4 * 0.3 / 4 - 4.7 = -3.995 to 3.055. A later round shifts its row by a tenth of a
        // step and lifts it by 0.45, which keeps the rows apart. A count of zero skips the loop,
        // and the division with it.
        for (var star = 0; star < count; star++)
            stage
                .Prop(
                    Pictures.Star,
                    new Vector2(
                        9.4f * (star + 0.3f + 0.1f * round.Index) / count - 4.7f,
                        1.9f + 0.45f * round.Index + 0.1f * (star % 2)
                    ),
                    size: 0.35f,
                    sky
                )
                .Animated(Motions.Sway);
        return sky;
    }
}
