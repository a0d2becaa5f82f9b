/*
 * Builds a riddle game with two answer cards under a screen, and a rocket that lands when the last
 * riddle is solved. Build makes one screen picture and one repeated instruction for each round and
 * hands them to the controller as arrays in round order. The controller swaps the pictures and
 * dims the cards, while the steps written here time the praise, the landing and the departure. The
 * drawing helpers compose the screen from the question and a round lens, over which the answer
 * later appears.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game615;

/// <summary>
/// On the moon, a screen shows each riddle beside a question mark. The last riddle brings the rocket.
/// </summary>
public sealed class Game615Scene() : ChallengeScene(615, Setting.Moon, new Riddles(level: 4))
{
    private const double LandingTime = 1.4;
    private const float Lens = 78;
    private const float LensX = -240;

    private static readonly Vector2 ScreenPlace = new(0, 2.35f);
    private static readonly Vector2 Pad = new(0, -3.1f);
    private static readonly Vector2 Sky = new(0, 8);

    /// <summary>
    /// Drawn around the middle of the panel, with legs that reach down to the ground from the
    /// height of ScreenPlace. A leg runs from 60 to 80, so its shadow lies at 70, and the paired
    /// leg has its shadow at -70.
    /// </summary>
    private static readonly Sprite Console = Drawn.Sprite(
        "riddle screen",
        s =>
        {
            var ground = Setting.Moon.DownToGround(ScreenPlace.Y);
            s.Shadow(70, ground, 34);
            s.Shadow(-70, ground, 34);
            s.Bold(Box(60, 0, 20, ground, 6).Paired, Paints.Steel, 3);
            s.Bold(Box(-366, -126, 732, 252, 34), Paints.Cobalt, 6);
            s.Flat(Box(-346, -106, 692, 212, 20), Paints.Linen);
        }
    );

    private static readonly Sprite Ship = Drawn.Sprite(
        "rocket on the moon",
        s =>
        {
            s.Shadow(0, 0, 70);
            s.Rocket(0, 0, 78, 170, Paints.Cherry);
            s.Bold(Disc(0, -92, 16), Paints.Water, 5);
        }
    );

    public override Sprite Icon => Pictures.Rocket;
    protected override int RoundCount => Game_615_ChallengeController.RocketChallenge;

    protected override Line Story =>
        new("Solve five riddles, and a rocket will come!", "¡Resuelve cinco adivinanzas y vendrá un cohete!");

    protected override void Build(Stage stage)
    {
        // Both flags become false, since the controller treats the cards itself: OnCorrect dims
        // the wrong one, and FadeOutAnswerCards later takes both away.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = stage
            .Effects
            .shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.EndsWith(Kept.Question);
        // There must be two cards, because OnCorrect finds the wrong one by swapping index 0 and
        // 1.
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameProps.Monitor,
                Size = new(3.1f),
                Layout = Layout.At(new(-2.9f, -3.7f), new(2.9f, -3.7f)) with { Anchor = 0 },
            }
        );

        var console = stage.Prop(Console, ScreenPlace, order: -10);
        // Rocket and flame are placed on the pad under one parent, so that a single move carries
        // both. The parent is sent up to Sky at double size only after they have been attached.
        var ship = new SceneObject("Ship", stage.Play) { Position = Pad };
        var (rocket, fire) = (
            stage.Prop(Ship, Pad, parent: ship, order: 2),
            stage.Prop(Pictures.Fire, Pad - Vector2.UnitY * 0.4f, size: 0.9f, ship, order: 1)
        );
        fire.Rotation = 180;

        var screens = stage.Each(Shown);
        var screen = stage.Prop(screens[0], ScreenPlace, order: -9).Unseen();
        foreach (var round in stage.Rounds)
        {
            // Lies exactly over the question mark painted into the screen. Its order of -8 puts it
            // before the screen at -9 and the console at -10.
            var answer = stage
                .Prop(
                    InLens(round.Right.Choice.Picture),
                    ScreenPlace + Drawn.Step(LensX, 0),
                    parent: round.Group,
                    order: -8
                )
                .Hidden();
            round.FillsGap(() => answer.Active = true, at: answer);
        }
        // The highlights come from the first round's cards and are used again in each challenge.
        // The flame is both transparent and inactive: the controller activates it for the last
        // riddle, and the ending fades it in.
        var game = stage.Controller(
            new Game_615_ChallengeController
            {
                repeatInstructionSetTime = stage.Each(Instruction),
                screenSprites = screens,
                screenSprite = screen,
                optionHighlight = [.. stage.Rounds[0].Options.Select(option => option.Object.Part(OptionPart.Mark))],
                rocketAndFire = [rocket.Hidden(), fire.Unseen().Hidden()],
            }
        );
        // It is on its way during the last riddle, and lands once that has been solved.
        (ship.Position, ship.Scale) = (Sky, new(2));
        // The cards go only once they have dimmed, however short the praise.
        stage.Every(round => round.Correct.Before).Wait(Game_615_ChallengeController.FadeTime);
        stage.Every(round => round.Correct.After).Wait(0.3).Signal(game.FadeOutAnswerCards);
        stage.Reunites(round => round.Answer, level: -4.65f, step: 1.7f, size: 1.25f);
        // The wait equals the length of the move, so the flame goes out only when the ship has
        // reached the pad.
        stage
            .Ending.Before.Fade(console, 0)
            .Fade(screen, 0)
            .Fade(stage.Rounds[^1].Group, 0)
            .Fade(fire, 1, seconds: 0.2)
            .Sound(Sounds.Rocket)
            .Move(ship, Pad, LandingTime)
            .Wait(LandingTime)
            .Fade(fire, 0, seconds: 0.2);
        stage.Ending.After.Sound(Sounds.Rocket).Fade(fire, 1, seconds: 0.2).Move(ship, Sky, seconds: 1.8).Wait(1.8);
    }

    /// <summary>
    /// Follows each riddle. Only a short pause, since the riddle itself is to be the last thing heard.
    /// </summary>
    private static double Instruction(StagedRound round)
    {
        // The section ends in PromptFinished, and its start is the time to which QuestionFinished
        // jumps.
        var instruction = round.Section("instruction", game => game.PromptFinished);
        instruction.Before.Wait(0.2);
        return instruction.Start;
    }

    /// <summary>The round part of the screen, and what is seen in it.</summary>
    private static Sprite InLens(Sprite picture) =>
        Composed.Painted(
            $"{picture.Name} in the lens",
            2 * Lens + 12,
            2 * Lens + 12,
            canvas =>
            {
                var (s, lens) = (new Sketch(canvas), Disc(0, 0, Lens));
                s.Flat(lens, Paints.Water.Light(0.7f));
                s.Edge(lens, Paints.Steel, 10);
                // The picture gets a square of 1.4 × 78 = 109.2. Its diagonal of about 154 stays
                // within the lens's diameter of 156, so no corner sticks out.
                canvas.DrawFitted(picture, Composed.Around(0, 0, 1.4f * Lens, 1.4f * Lens));
            }
        );

    private Sprite Shown(StagedRound round)
    {
        var words = Printing.Paragraph(round.Lesson.Question.Shown(Language), 440, 36);
        // At 680 by 200 it leaves a margin of 6 on each side of the console's pale panel, which is
        // 692 by 212.
        return Composed.Painted(
            $"riddle {words.Name}",
            680,
            200,
            canvas =>
            {
                words.Draw(canvas, Composed.Around(96, 0, words.PixelSize.X, words.PixelSize.Y));
                var lens = InLens(Choices.Gap);
                lens.Draw(canvas, Composed.Around(LensX, 0, lens.PixelSize.X, lens.PixelSize.Y));
            }
        );
    }
}
