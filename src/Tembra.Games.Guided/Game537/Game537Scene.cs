/*
 * Sets up a photo hunt on the savanna: options are photos on a washing line, and a van drives
 * along a track as the game goes on. The controller comes first, since the framed options and the
 * pointing out both need it.
 */
using Tembra.Games.Sets.Safari;

namespace Tembra.Games.Guided.Game537;

/// <summary>On safari, the child finds the photo of the animal that is described, and the van drives on.</summary>
public sealed class Game537Scene() : GuidedScene(537, Setting.Savanna, new AnimalBodies(level: 2))
{
    /// <summary>
    /// Shared by the line of options and the photos hung up at the end, so that both hang at the
    /// same height.
    /// </summary>
    private const float LineHeight = 3.1f;

    protected override Line Story => new("We took these photos on our trip!", "¡Tomamos estas fotos en nuestro viaje!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_537_ChallangeController());
        stage.FramedOptions(
            game,
            FrameProps.Photo,
            new()
            {
                Size = new(3.4f),
                Layout = Layout.WashingLine(LineHeight),
                Motion = Motions.Sway,
            }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Prop(OutdoorArt.SandyTrack, new Vector2(0, -3.4f), order: -14);
        // The van's whole trip runs from x 3.4 to -1.8, which is 5.2 to the left at a constant
        // height.
        stage.Travels(
            stage.Standing(Pictures.Van, new Vector2(3.4f, -3.5f), size: 3.9f),
            new Vector2(-1.8f, -3.5f),
            Sounds.Engine
        );
        stage.HangsUpPhotos(round => FrameProps.Photo(Hue.Green).With(round.Right.Choice.Picture), LineHeight);
    }
}
