using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game542;

/// <summary>Two photos hang on a line, and the animal of the right one steps out onto the savanna.</summary>
public sealed class Game542Scene() : ChallengeScene(542, Setting.Savanna, new AnimalBodies(level: 1))
{
    private const float LineHeight = 3.1f;
    private const float PhotoMiddle = 1.4f;
    private static readonly Vector2 Water = new(0, -1.4f);
    private static readonly Sprite WaterHole = Drawn.Sprite("water hole", s => s.Pool(0, 0, 180, 46, Paints.Water));

    protected override Line Story =>
        new("The animals are stuck in our photos!", "¡Los animales quedaron atrapados en nuestras fotos!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameProps.Photo,
                Size = new(3.6f),
                Layout = Layout.WashingLine(LineHeight),
            }
        );
        var poofs = stage
            .Rounds[0]
            .Options.ConvertAll(option => new Poof(option.Home with { Y = PhotoMiddle }, size: 1.8f));
        var game = stage.Controller(
            new Game_542_ChallangeController
            {
                poof1 = poofs[0],
                poof2 = poofs[1],
                poofAudio = Sounds.Shutter,
            }
        );
        stage.PointOutOptions(option => game.WiggleOption(option.Parent!));
        stage.Earns(
            round =>
                round.Right.Choice.Value == Pictures.Butterfly
                    ? stage.Prop(Pictures.Butterfly, PlaceOf(stage, round) + Vector2.UnitY, size: 0.9f, order: 30)
                    : stage.Standing(round.Right.Choice.Picture, PlaceOf(stage, round), SizeOf(round), order: 30),
            Sounds.Hop
        );
        stage.Prop(WaterHole, Water, order: -12);
    }

    private static float SizeOf(StagedRound round) =>
        round.Right.Choice.Value == Pictures.Giraffe ? 3.7f
        : round.Right.Choice.Value == Pictures.Turtle ? 1.1f
        : round.Right.Choice.Value == Pictures.Fish ? 0.95f
        : 2.1f;

    private static Vector2 PlaceOf(Stage stage, StagedRound round) =>
        round.Right.Choice.Value == Pictures.Fish
            ? Water - Vector2.UnitY * 0.5f
            : new(0.35f + stage.InRow(round, step: 1.9f), -3.8f);
}
