using Tembra.Games.Guided.Sets.SideBySide;

namespace Tembra.Games.Guided.Game514;

/// <summary>By the coast, an animal waits between two foods, and each meal adds a piece to the fence.</summary>
public sealed class Game514Scene() : GuidedScene(514, Setting.Coast, new AnimalFood(level: 3))
{
    private const float AnimalSize = 3.6f;

    /// <summary>Of a small animal beside a large one.</summary>
    private const float SmallSize = 0.65f;

    private static readonly Vector2 AnimalPlace = new(0, -2.1f);
    private static readonly Sprite[] Small = [Pictures.Caterpillar, Pictures.Frog, Pictures.Squirrel];

    protected override Line Story =>
        new(
            "Let's feed the animals, and build them a fence!",
            "¡Vamos a alimentar a los animales y a hacerles una cerca!"
        );

    /// <summary>A penguin has no business in a summer meadow.</summary>
    protected override bool Suits(Round round, int challenge) => round.Shown[0] != Pictures.Penguin.Sprite;

    /// <summary>
    /// Where the food on the right is pointed out, the animal looks there too. Elsewhere that would give it away.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == GuidedController.HintedChallenge ? round with { Shown = [Turned(round.Shown[0])] } : round;

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            Holders.Block,
            new()
            {
                Count = 2,
                Size = new(2.5f),
                Layout = Layout.At(new(-3.5f, -3.8f), new(3.5f, -3.8f)) with { Anchor = 0 },
                RightAt = Frames.HintAt(SideBySideController.RightHandOption),
            }
        );
        var (animal, _) = stage.SharedSubjects(
            new() { IsBare = true, Area = Bounds.Around(AnimalPlace, new Vector2(AnimalSize)) }
        )[0];
        foreach (var round in stage.Rounds)
        {
            var size = Small.Contains(round.Lesson.Shown[0]) ? SmallSize : 1;
            var place = AnimalPlace - Vector2.UnitY * (1 - size) * AnimalSize / 2;
            round.Prepare(() => (animal.Owner.Position, animal.Owner.Scale) = (place, new Vector2(size)));
        }
        var game = stage.Controller(
            new Override_GP_Game_514_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.PointsAtOptionsWith(game.WiggleOptions);
        stage.RocksHint(game.RotateRightOption);

        // Its ends stand already, and the child closes the gap between them.
        var gap = stage.Rounds.Count / 2f;
        foreach (var end in (float[])[gap + 0.5f, gap + 1.5f])
        foreach (var side in (float[])[-1, 1])
            Fence(side * end);
        stage.Earns(round => Fence(stage.InRow(round, 1)), Sounds.Knock);
        foreach (var round in stage.Rounds)
            round.FillsGap(() => stage.Rig.Sfx.PlayOneShot(Sounds.Munch), at: animal.Owner);

        // Everybody has their meal before them.
        stage.Reunites(InProportion, level: -2.9f, size: 2.2f, step: 2, isToScale: true);
        stage.Reunites(round => round.Right.Choice.Picture, level: -4, size: 0.9f, step: 2);

        SceneObject Fence(float place) =>
            stage.Standing(Pictures.Fence, new Vector2(1.8f * place, -1.45f), size: 2, order: -14);
    }

    private static Sprite InProportion(StagedRound round)
    {
        var animal = round.Lesson.Shown[0];
        return Small.Contains(animal) ? Mounting.Resized(animal, SmallSize) : animal;
    }

    private static Sprite Turned(Sprite animal)
    {
        var size = animal.PixelSize;
        return Composed.Painted(
            $"{animal.Name} turned",
            size.X,
            size.Y,
            canvas =>
            {
                canvas.Scale(-1, 1);
                canvas.DrawFitted(animal, Composed.Around(0, 0, size.X, size.Y));
            }
        );
    }
}
