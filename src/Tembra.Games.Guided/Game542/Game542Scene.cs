/*
 * Sets up a photo safari with two cards on the ground and a washing line above, where a photo is
 * pegged for an animal found. Frames are built before the controller, which requires their
 * sprites, and the controller then supplies the pointing and the hint. Photos are made through the
 * Gathers callback, which also queues their growth for the ending.
 */
using Tembra.Games.Guided.Sets.SideBySide;

namespace Tembra.Games.Guided.Game542;

/// <summary>On a photo safari, every animal that the child finds is snapped and pegged on a line.</summary>
public sealed class Game542Scene() : GuidedScene(542, Setting.Savanna, new AnimalBodies(level: 1))
{
    private const float LineHeight = 3.1f;

    public override Sprite Icon => Pictures.Camera;

    protected override Line Story => new("Let's take some animal photos!", "¡Qué bonito día para tomar fotos!");

    protected override void Build(Stage stage)
    {
        // RightAt ties the right answer of the hinted round to the side that RotateRightOption
        // rocks; both must mean the same option, or the hint would point at a wrong card.
        var frames = new Frames(
            stage,
            FrameShapes.Card,
            new()
            {
                Count = 2,
                Size = new(3.3f),
                Layout = Layout.Ground(-3.5f),
                RightAt = Frames.HintAt(SideBySideController.RightHandOption),
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_542_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.PointsAtOptionsWith(game.WiggleOptions);
        stage.RocksHint(game.RotateRightOption);

        // The options lie on the ground, so their layout brings no line; the furniture is borrowed
        // from the washing line layout, which must have some, as a null here would throw.
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, LineHeight), order: -8);
        // A child may hang the animals there herself.
        stage.TakesAnswers(stage.Prop(Cards.Blank(Hue.Blue, 1000, 230), new Vector2(0, LineHeight - 0.85f)).Unseen());
        stage.Gathers(
            round =>
            {
                // The pivot near the top edge puts the peg point on the line, so the photo hangs
                // down from LineHeight and sways from there.
                var photo = stage
                    .Prop(
                        FrameProps.Photo(Hue.Green).With(round.Right.Choice.Picture).WithPivot(0.5f, 0.96f),
                        new Vector2(stage.InRow(round, step: 1.9f), LineHeight),
                        size: 1.6f,
                        order: 30
                    )
                    .Animated(Motions.Sway);
                // The cards below it have gone by then.
                stage.Ending.Before.Scale(photo, 1.18f, 0.6);
                return photo;
            },
            Sounds.Shutter
        );
    }
}
