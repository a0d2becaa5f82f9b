/*
 * Builds a quiz on feelings around a robot's screen, with four push buttons as options. Some
 * rounds tell a story on a card over the screen, and the solved face then appears small in its
 * corner; in the others it fills the screen. The controller switches the speaking mouth around the
 * intro and handles the buttons' dimming and scale.
 */
namespace Tembra.Games.Challenge.Game482;

/// <summary>
/// In the space station, the child presses the button with a feeling, and the robot's screen makes that face.
/// </summary>
public sealed class Game482Scene() : ChallengeScene(482, Setting.SpaceStation, new Feelings(level: 3))
{
    private static readonly Vector2 Monitor = new(0, 1.9f);

    /// <summary>Where the robot's face leaves the story in view that it is about.</summary>
    private static readonly Vector2 InCorner = Monitor + new Vector2(1.5f, -1);

    public override Sprite Icon => Actor.Robot.Portrait;

    protected override Line Story =>
        new("The robot wants to learn about feelings.", "El robot quiere aprender sobre las emociones.");

    protected override void Build(Stage stage)
    {
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        var game = stage.Controller(
            new Game_482_ChallengeController
            {
                mouthSprite1 = stage.Cast.Guest.Mouth,
                mouthSprite2 = stage.Cast.Host.Mouth,
            }
        );
        stage.Prop(RobotArt.WithScreen, Monitor, order: -9);
        // Told is null in a round without a story, which then gets no card.
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is { } story)
                stage.Prop(Cards.Blank(Hue.Blue, 250, 190).With(story), Monitor, size: 3.1f, round.Group, order: -8);
        stage.Options(
            new()
            {
                Count = 4,
                On = WorkshopArt.PushButton(isDown: false),
                Layout = Layout.Row(y: -2, width: 10),
            }
        );
        stage.RevealOptions = () => game.FadeInAllOptions(1);
        // The guest speaks the intro, and the host takes over after it.
        stage.Intro.Before.Signal(game.ChangeMouthSprites);
        stage.Intro.After.Signal(game.ChangeMouth2);
        foreach (var round in stage.Rounds)
        {
            // InCorner works out at (1.5, 0.9), and the face shrinks from 2.6 to 1.1 to leave the
            // card in view.
            var (place, size) = round.Lesson.Told is null ? (Monitor, 2.6f) : (InCorner, 1.1f);
            var shown = stage.Prop(round.Lesson.Right[0].Picture, place, size, round.Group).Hidden();
            round.Solved.Before.Enters(shown).Sound(Sounds.Robot);
        }
        // Brings the grown button back to normal size and dims it with the rest.
        stage.Every(round => round.Correct.After).Signal(game.ScaleDownCorrectAns);
        // Stays hidden until the ending, when it takes the screen.
        var smile = stage.Prop(Pictures.HappyFace, Monitor, size: 2.6f).Hidden();
        stage.Ending.Before.Enters(smile);
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, -2), step: 1.9f);
    }
}
