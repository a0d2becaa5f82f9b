/*
 * Hangs animal photos on a washing line and has a van travel along the track below. The third
 * round starts with bare photo frames, which get their pictures when the timeline signals
 * ChangeOpp3Sprites. The options must come before the controller, which takes the finished
 * pictures from them.
 */
using Tembra.Games.Sets.Safari;

namespace Tembra.Games.Challenge.Game537;

/// <summary>
/// On safari, the child finds the photo of the animal that is described. The third round's are taken on the spot.
/// </summary>
public sealed class Game537Scene() : ChallengeScene(537, Setting.Savanna, new AnimalBodies(level: 2))
{
    private const int FreshPhotos = 3;
    private const float LineHeight = 2.9f;

    protected override Line Story => new("Look at our animal photos!", "¡Mira nuestras fotos de animales!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Photo,
                Layout = Layout.WashingLine(LineHeight),
                Motion = Motions.Sway,
            }
        );
        stage.HangsUpPhotos(round => round.Answer, LineHeight);
        // FreshPhotos counts from one, so 3 stands for Rounds[2], and there must be at least three
        // rounds.
        var fresh = stage.Rounds[FreshPhotos - 1];
        var game = stage.Controller(
            new Game_537_ChallengeController { opp3Sprites = [.. fresh.Options.Select(option => option.Look!.Whole)] }
        );
        // The controller dims the wrong photos to half by itself, and a second fade would work
        // against that.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.RevealOptions = game.FadeInAllOptions;

        stage.Prop(OutdoorArt.SandyTrack, new Vector2(0, -3.4f), order: -14);
        var van = stage.Standing(Pictures.Van, new Vector2(3.4f, -3.5f), size: 4.2f);
        stage.Travels(van, new Vector2(-2.6f, -3.5f), Sounds.Engine);

        fresh.Options.ForEach(option => option.Data.optionSprite = option.Look!.Holder);
        // The shutter sounds just before the pictures change, and the wait of 0.6 seconds lets the
        // child see them before the question.
        fresh
            .Question.Before.Say(new Line("Let's take some new photos!", "¡Vamos a tomar fotos nuevas!"))
            .Sound(Sounds.Shutter)
            .Signal(game.ChangeOpp3Sprites)
            .Wait(0.6);
    }
}
