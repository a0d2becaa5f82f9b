using Tembra.Games.Sets.Skies;

namespace Tembra.Games.Guided.Game579;

/// <summary>
/// In the city, the weather keeps changing over a visitor from space, and the child finds what it needs.
/// </summary>
public sealed class Game579Scene() : GuidedScene(579, Setting.City, new ReadyForWeather(level: 1))
{
    private static readonly Vector2 Feet = new(0, -3.3f);

    private static readonly (Vector2 At, float Size) Weather = (new(0, 3.25f), 2.8f);

    /// <summary>On its eyes, from its feet.</summary>
    private static readonly (Vector2 At, float Size) Shades = (new(0, 1.9f), 1.6f);

    public override Sprite Icon => Pictures.Umbrella;

    protected override Line Story =>
        new("Our visitor from space has never seen weather!", "¡Nuestro visitante del espacio no conoce el clima!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                IsBare = true,
                Area = Bounds.Around(Weather.At, new Vector2(Weather.Size)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(new Override_GP_Game_579_ChallengeController());
        stage.FramedOptions(
            game,
            FrameShapes.Signpost,
            new()
            {
                Count = 2,
                Size = new(3.4f),
                Layout = Layout.At(new(-3.4f, -3.5f), new(3.4f, -3.5f)) with { Anchor = 0 },
            }
        );
        stage.RevealsAndHints(game);

        var visitor = stage.Prop(Visitor.Whole, Feet).Animated(Motions.Breathe);
        var shades = stage.Prop(Pictures.Sunglasses, Feet + Shades.At, Shades.Size, order: 30).Hidden();
        var sun = stage.Prop(Pictures.Sun, Weather.At, Weather.Size).Animated(Motions.Bob).Hidden();
        stage.Ending.Before.Show(shades).Show(sun);
        // On either side stands what else it has used.
        Sprite[] others =
        [
            .. stage
                .Rounds.Where(round => !round.Right.Choice.Value.Equals(Pictures.Sunglasses))
                .Select(round => round.Answer),
        ];
        stage.Reunites(others[..2], level: -3.7f, step: 1.55f, size: 1.5f, middle: -3.4f);
        stage.Reunites(others[2..], level: -3.7f, step: 1.55f, size: 1.5f, middle: 3.4f);

        foreach (var round in stage.Rounds)
        {
            stage.CloudsOver(round, round.Lesson.Shown[0]);
            var thing = round.Right.Choice.Value;
            var (picture, at, size) = Visitor.InUse(thing) ?? Carried(round.Right.Choice);
            // The hand is in front of the umbrella's handle.
            var (order, slant) = thing == Pictures.Umbrella ? (-1, 25) : (30, 0);
            var used = stage.Prop(picture, Feet + at, size, round.Group, order).Hidden();
            used.Rotation = slant;
            round.Prepare(() => visitor.Active = true);
            round.FillsGap(() => (used.Active, visitor.Active) = (true, thing != Pictures.House), at: used);
            round.Correct.Before.Play(visitor, Motions.Squash).Sound(Sounds.Giggle);
            // Behind the house, until that goes.
            round.Solved.After.Signal(() => visitor.Active = true, "the visitor comes out");
        }
    }

    /// <summary>
    /// What the visitor wears, holds or flies as it is, with its place from the visitor's feet and its size.
    /// </summary>
    private static (Sprite Picture, Vector2 At, float Size) Carried(Choice choice) =>
        choice.Value.Equals(Pictures.Sunglasses) ? (choice.Picture, Shades.At, Shades.Size)
        : choice.Value.Equals(Pictures.Umbrella) ? (choice.Picture, new(0.85f, 3.2f), 3.2f)
        : (choice.Picture, new(1.9f, 3), 1.8f);
}
