/*
 * Shows somebody in need in a bubble, lets the child choose what helps, and then swaps the picture
 * for one in which the trouble is over. Two bunches of balloons at the sides are handed to the
 * controller as frames of one to three balloons. After a right answer the round signals
 * DeactivateCorrectOption on it, then plays hearts and gladness on the same bubble. The bubbles
 * are made first, as each round is paired with its own by position.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.TwoSides;
using Tembra.Games.Sets.Neighbours;

namespace Tembra.Games.Guided.Game105;

/// <summary>In the park, the child brings people what they need, and more and more balloons go up for it.</summary>
public sealed class Game105Scene() : GuidedScene(105, Setting.Park, new Helping(level: 1))
{
    private static readonly Vector2 Friend = new(0, 2);
    private static readonly Sprite Weight = Drawn.Sprite(
        "balloon weight",
        s => s.Bold(Forms.Polygon(-16, -34, 16, -34, 28, 0, -28, 0).Rounded(5), Paints.Cherry, 4)
    );

    protected override Line Story => new("Helping makes everybody happier!", "¡Ayudar nos alegra a todos!");

    protected override void Build(Stage stage)
    {
        var troubles = stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(Friend, new Vector2(4)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new GP_Game_105_Challengecontroller { leftObj = Party(stage, -4.1f), rightObj = Party(stage, 4.1f) }
        );
        stage.Options(
            new()
            {
                Size = new(2.3f),
                Layout = Layout.Ground(y: -3.8f, width: 8.4f),
                Children = OptionStyle.Cards,
            }
        );
        foreach (var (round, trouble) in stage.Rounds.Zip(troubles))
        {
            var size = trouble[0].Sprite!.Size;
            // Fitted to the size of the picture it replaces, so the bubble does not jump when the
            // sprite is swapped.
            var helped = Holders.Bubble.With(HelpedArt.After(round.Lesson)).Fitted(size.X, size.Y);
            stage.WillShow(helped);
            // The swap waits in a lambda until the gap is filled; done here at once, it would give
            // the answer away.
            round.FillsGap(() => trouble[0].Sprite = helped, at: trouble[0].Owner);
            round
                .Correct.After.Signal(game.DeactivateCorrectOption)
                .Effect(Fx.Hearts, Friend + Vector2.UnitY, 1.5f)
                .IsGlad(trouble[0].Owner)
                .Wait(0.6);
        }
        stage.Reunites(
            round => Holders.Bubble.With(HelpedArt.After(round.Lesson)),
            level: -3.7f,
            step: 1.9f,
            size: 1.85f
        );
    }

    /// <summary>
    /// The weight stays the same through the stages, and each stage is a whole drawing with one
    /// balloon more, all at size 3.
    /// </summary>
    private static SceneObject Party(Stage stage, float x) =>
        stage.Side(
            new Vector2(x, -1.05f),
            (Weight, 0.7f),
            rise: 0.3f,
            [.. Enumerable.Range(1, 3).Select(count => (Balloons(count), 3f))]
        );

    private static Sprite Balloons(int count) =>
        Drawn.Sprite(
            $"{count} balloons on a weight",
            s =>
            {
                // Their strings meet at the middle of the weight.
                for (var balloon = 0; balloon < count; balloon++)
                {
                    // Spreads the balloons evenly around the middle: 3 give -1, 0 and 1, 2 give
                    // -0.5 and 0.5. The division must be by 2f, since whole numbers would put two
                    // balloons at 0 and 1, off centre.
                    var side = balloon - (count - 1) / 2f;
                    // Negative y is up in these drawings, so the outer balloons hang lower: of
                    // three, the middle one is at -190 and the others at -150, 62 to either side.
                    s.TiedBalloon(62 * side, 40 * Math.Abs(side) - 190, 0.55f, Paints.Bright(4 * balloon));
                }
            }
        );
}
