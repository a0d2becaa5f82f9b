/*
 * Shows a word on a cloud and its possible pictures in magic hats, while a sunflower at the side
 * grows as the child gets on. The controller is made before the hats, which are framed for it, and
 * its WiggleOptions is called once the hint has been given.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.WordCards;

namespace Tembra.Games.Guided.Game631;

/// <summary>
/// In the glade, the child reads a word and finds its picture in a magic hat, and a sunflower grows and grows.
/// </summary>
public sealed class Game631Scene() : GuidedScene(631, Setting.MushroomGlade, new ReadTheWord(level: 3))
{
    private static readonly Sprite TallSunflower = Drawn.Sprite("tall sunflower", s => s.Sunflower(0, 0));

    protected override Line Story => new("Reading makes this little flower grow!", "¡Esta flor crece cuando leemos!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(0, 2.8f), new Vector2(5, 3)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_631_ChallengeController
            {
                tutorialId = 0,
                continuouslyOptionRotationId = 2,
                doScale = true,
            }
        );
        stage.FramedOptions(game, FrameProps.MagicHat, new() { Size = new(2.4f, 3.3f), Layout = Layout.Ground(-3.9f) });
        stage.PointsOutAfterHint(game.WiggleOptions);
        // The order of -15 keeps the flower behind the things in play. The same object is handed
        // to Grows and then to the ending, so both work on one flower.
        var flower = stage.Standing(TallSunflower, new Vector2(5.05f, -1.2f), size: 3.2f, order: -15);
        stage.Grows(flower, Sounds.SlideUp);
        // The flower swells and moves to the middle at once, before the cards come together.
        stage.Ending.Before.Scale(flower, 1.5f, 0.8).Move(flower, new Vector2(0, -1.7f), seconds: 0.8);
        stage.Reunites(stage.WordCard, level: -4.1f, size: 2);
    }
}
