using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game482;

/// <summary>In the space station, the child presses the button with a feeling, and the robot's screen makes that face.</summary>
public sealed class Game482Scene() : ChallengeScene(482, Setting.SpaceStation, new Feelings(level: 3))
{
    private static readonly Vector2 Monitor = new(0, 1.9f);

    private static readonly Sprite Console = Drawn.Sprite(
        "robot with a screen",
        s =>
        {
            s.Line("M0-120V-160", Paints.Steel.Dark(0.3f), 9);
            s.Bold(Disc(0, -168, 16), Paints.Cherry, 3);
            s.Bold(Box(-36, 110, 72, 70, 8) + Box(150, -44, 34, 88, 14).Paired, Paints.Steel.Dark(0.15f), 4);
            s.Bold(Box(-160, -126, 320, 252, 44), Paints.Cobalt.Light(0.3f), 10);
            s.Flat(Box(-134, -104, 268, 208, 28), 0x2B3060);
            s.Line("M-64-34V-6M64-34V-6M-40 50H40", Paints.Mint, 16);
            s.Bold(Box(-416, 176, 832, 270, 30), Paints.Steel.Light(0.6f), 10);
        }
    );

    public override Sprite Icon => Pictures.Robot;

    protected override Line Story =>
        new("The robot wants to learn about feelings.", "El robot quiere aprender sobre las emociones.");

    protected override void Build(Stage stage)
    {
        (stage.Effects.shouldOptionsFadeInOnStart, stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds) = (
            false,
            false
        );
        var game = stage.Controller(
            new Game_482_ChallengeController
            {
                mouthSprite1 = stage.Cast.Guest.Mouth,
                mouthSprite2 = stage.Cast.Host.Mouth,
            }
        );
        stage.Prop(Console, Monitor, order: -9);
        stage.Options(
            new()
            {
                Count = 4,
                On = Machinery.PushButton(isDown: false),
                Layout = Layout.Row(y: -2, width: 10),
            }
        );
        stage.RevealOptions = () => game.FadeInAllOptions(1);
        stage.Intro.Before.Signal(game.ChangeMouthSprites);
        stage.Intro.After.Signal(game.ChangeMouth2);
        stage.Sprouts(
            round => stage.Prop(round.Lesson.Right[0].Picture, Monitor, size: 2.6f, round.Group),
            Sounds.Robot
        );
        stage.Every(round => round.Correct.After).Signal(game.ScaleDownCorrectAns);
    }
}
