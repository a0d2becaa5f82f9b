/*
 * Builds a matching game in which tapping the flower that carries the right picture sends a bee
 * down to it. Build makes the controller first, because the framed options are built with it, and
 * then adds the two rows that reunite the flowers with their letters. The bee is one prop shared
 * by all rounds, so each solved round flies it to the answer and then back to its waiting place.
 */
namespace Tembra.Games.Guided.Game511;

/// <summary>A bee brings a letter to the glade, and flies down to the flower that bears its partner.</summary>
public sealed class Game511Scene() : GuidedScene(511, Setting.MushroomGlade, new UpperAndLowerCase(level: 1))
{
    private const double FlightTime = 0.9;
    private static readonly Vector2 Hover = new(2.5f, 2.4f);

    protected override Line Story =>
        new("The bee is looking for letter flowers!", "¡La abeja busca flores con letras!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_511_ChallengeController());
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = new(new(-2.2f, 1), new(1.8f, 3.9f)),
                Motion = Motions.Bob,
            }
        );
        stage.FramedOptions(
            game,
            Holders.Flower,
            new()
            {
                Size = new(3.7f),
                Layout = Layout.Ground(-3.8f),
                Motion = Motions.Sway,
            },
            OptionPart.Picture
        );
        stage.Reunites(
            round => Holders.Flower(Frames.HueOf(stage, round)).With(round.Right.Choice.Picture),
            level: -3.7f,
            size: 2.5f,
            step: 2.3f
        );
        // Above each flower is the capital letter that it goes with.
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0])),
            new Vector2(0, 0.4f),
            step: 2.3f
        );
        var bee = stage.Prop(Pictures.Bee, Hover, size: 1.3f, order: 30).Animated(Motions.Bob);
        foreach (var round in stage.Rounds)
        {
            // The bee stops 0.6 left of the flower's home and 2 above it, so the picture stays in
            // view.
            round
                .Solved.Before.Sound(Sounds.Bee)
                .Move(bee, round.Right.Home + new Vector2(-0.6f, 2), FlightTime, hop: 0.6f);
            // Without the flight back, the next round's bee would set off from the last flower.
            round.Solved.After.Move(bee, Hover, FlightTime);
        }
    }
}
