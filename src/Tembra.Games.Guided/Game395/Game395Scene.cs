/*
 * Builds a park stage where each round shows a friend in a bubble and the answer changes that
 * bubble into its helped picture. Build first creates the friends, the controller and the options,
 * and then a loop ties each round's correct steps to its own friend. Hearts earned by the rounds
 * hang from a line that stays hidden until the first round is solved.
 */
using Tembra.Games.Sets.Neighbours;

namespace Tembra.Games.Guided.Game395;

/// <summary>In the park, the child brings somebody what they need, and hangs up a heart for each kindness.</summary>
public sealed class Game395Scene() : GuidedScene(395, Setting.Park, new Helping(level: 2))
{
    private const float HeartLine = 4.3f;
    private static readonly Vector2 Friend = new(0, 1.4f);

    protected override Line Story => new("Our neighbors could use some help!", "¡Nuestros vecinos necesitan ayuda!");

    protected override void Build(Stage stage)
    {
        var friends = stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Motion = Motions.Bob,
                Area = Bounds.Around(Friend, new Vector2(3.4f)),
            }
        );
        var game = stage.Controller(new GP_Game_395_ChallengeController { DemoAnswerId = 1 });
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.8f, 2.2f),
                Layout = Layout.Table(y: -2.8f),
                Children = OptionStyle.Cards,
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsAtOptionsWith(game.OptionWiggle);
        foreach (var round in stage.Rounds)
        {
            var friend = friends[round.Index][0];
            var size = friend.Sprite!.Size;
            // Fitted to the size of the bubble it replaces, so the friend does not grow or shrink
            // when the sprite is swapped.
            var helped = Holders.Bubble.With(HelpedArt.After(round.Lesson)).Fitted(size.X, size.Y);
            round.FillsGap(() => friend.Sprite = helped, at: friend.Owner);
            round.Correct.Before.Play(friend.Owner, Motions.Wobble).Effect(Fx.Hearts, Friend);
        }
        stage.Reunites(round => HelpedArt.Together(round.Lesson), level: -3, step: 2.1f, size: 2.5f);
        stage.KeepsWhatFollows();
        // It is put up for the first heart.
        var line = stage.Line(HeartLine).Hidden();
        stage.Rounds[0].Solved.After.Show(line);
        // Hearts hang half a unit below the line, 1.1 apart: rounds 0, 1 and 2 at x = -2.2, -1.1
        // and 0.
        stage.Earns(
            round =>
                stage
                    .Prop(Shapes.Heart.In(Hue.Pink), new Vector2((round.Index - 2) * 1.1f, HeartLine - 0.5f), size: 1)
                    .Pegged(),
            Sounds.Giggle
        );
    }
}
