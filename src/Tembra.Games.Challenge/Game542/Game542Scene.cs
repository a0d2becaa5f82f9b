/*
 * Shows two photos on a line and lets the animal of the right one move out onto the savanna. Build
 * makes each round's animal in advance, hidden but already at its final place and size. When the
 * round is solved, StepOut reads that place, moves the animal back into the photo and animates it
 * out again. Freed decides where an animal ends up, so StepOut needs no cases for kinds of animal.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game542;

/// <summary>Two photos hang on a line, and the animal of the right one steps out onto the savanna.</summary>
public sealed class Game542Scene() : ChallengeScene(542, Setting.Savanna, new AnimalBodies(level: 1))
{
    private const float LineHeight = 3.1f;
    private const float PhotoMiddle = 1.4f;
    private const double StepTime = 0.8;
    private static readonly Vector2 Water = new(0, -1.4f);

    /// <summary>By round. The giraffe, which comes first, needs the most room.</summary>
    private static readonly float[] Places = [-3.5f, -0.8f, 1.4f, 2.5f, 3.6f];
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
        // Read after the options are laid out, because the poofs take their horizontal places from
        // the homes of the first round's options. Only the height is replaced. The controller
        // below needs two of them.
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
        foreach (var round in stage.Rounds)
        {
            // The wait at the end of this chain is as long as the two movements that StepOut
            // starts, so the timeline goes on when the animal has landed.
            var animal = Freed(stage, round).Hidden();
            round
                .Solved.After.Signal(() => StepOut(round, animal), $"{animal.Name} steps out of its photo")
                .Sound(Sounds.Hop)
                .Wait(StepTime);
        }
        stage.Prop(WaterHole, Water, order: -12);
    }

    /// <summary>The photo stays behind, empty.</summary>
    private static void StepOut(StagedRound round, SceneObject animal)
    {
        // The place must be read before the animal is moved, since its current position is its
        // destination.
        var (photo, look, picture, place) = (round.Right.Object, round.Right.Look!, animal.Picture(), animal.Position);
        // Scales the animal to the height of the bare picture in the photo. If that is 1.8 high
        // and the animal 3.6, fit is 0.5. With the animal's centre 1.8 above its origin, it then
        // starts 0.9 below the photo's position, and the two centres coincide.
        var fit = look.Bare.Size.Y / picture.Sprite!.Size.Y;
        photo.Picture().Sprite = look.Holder;
        (animal.Position, animal.Scale, animal.Active) = (
            photo.Position - picture.LocalBounds.Center * fit,
            new(fit),
            true
        );
        // Both movements take the same time, so full size is reached on landing.
        animal.ArcTo(place, 1, StepTime);
        animal.ScaleTo(1, StepTime);
    }

    /// <summary>What flies or swims stands on nothing, and so throws no shadow.</summary>
    private static SceneObject Freed(Stage stage, StagedRound round)
    {
        // The place is looked up for the fish as well, although it goes to the water instead, so
        // Places needs an entry for every round.
        var (animal, picture, place) = (
            round.Right.Choice.Value,
            round.Right.Choice.Picture,
            new Vector2(Places[round.Index], -3.8f)
        );
        if (animal == Pictures.Fish)
            return stage.Prop(picture.Resting(Posture.Floats), Water, size: 0.95f, order: 30);
        if (animal == Pictures.Butterfly)
            return stage.Prop(picture.Resting(Posture.Floats), place + 1.3f * Vector2.UnitY, size: 0.9f, order: 30);
        // Sizes for those that stand on the ground, where 2.1 serves whatever is neither giraffe
        // nor turtle.
        var size =
            animal == Pictures.Giraffe ? 3.7f
            : animal == Pictures.Turtle ? 1.1f
            : 2.1f;
        return stage.Standing(picture, place, size, order: 30);
    }
}
