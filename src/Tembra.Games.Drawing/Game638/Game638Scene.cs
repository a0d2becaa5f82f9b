/*
 * Sets up a shape-drawing game on rock, with a dinosaur that gives a hint when tapped. Build hands
 * the controller the dinosaur's collider, the guides and the timeline sections, then signals the
 * controller from the intro, each question and the ending. The guides and section times are looked
 * up by the current opportunity's index, so they must follow the order of the rounds.
 */
namespace Tembra.Games.Drawing.Game638;

/// <summary>In the cave the child draws shapes on a rock, and a dinosaur shows how.</summary>
public sealed class Game638Scene() : DrawingScene(638, Setting.Cave, new DrawShapes(level: 2))
{
    /// <summary>Seconds after which a child who pauses is reminded.</summary>
    private const float Pause = 8;

    private static readonly Ink Ochre = 0xA63D22;

    private static readonly Sprite OldDrawings = Drawn.Sprite(
        "stone with old drawings",
        s =>
        {
            s.Shadow(0, 2, 100);
            s.Bold(Forms.Polygon(-70, 0, -74, -126, -42, -190, 28, -198, 68, -142, 72, 0).Rounded(12), 0xB59E8C, 8);
            s.Line("M-38-70H14L28-96L44-90M-38-70V-34M-26-70V-34M4-70V-34M14-70V-34", Ochre, 6);
            s.Line("M28-96L18-116M22-108L10-110M28-96L38-118M34-109L46-114", Ochre, 4);
            s.Edge(Forms.Disc(-14, -150, 13), Ochre, 6);
            s.Line("M-14-176V-170M-14-130V-124M-40-150H-34M6-150H12", Ochre, 5);
        }
    );

    protected override Line Story =>
        new("Long ago, people drew on rocks.", "Hace mucho tiempo, la gente dibujaba en las rocas.");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, Surfaces.Rock, Easel.Narrow), new Reminders(stage));
        easel.Silence();
        // Applies to the first reminder too, as the controller copies this value into
        // firstPromptDuration when it starts.
        stage.Rules.maxDurationForChallenge = Pause;
        stage.Prop(OldDrawings, new Vector2(4.55f, -1.15f), size: 2.1f, order: -12);
        easel.Add(new Game_638_PaintManager());
        // The controller needs the dinosaur's animator and collider on this same object: it
        // switches both off when a drawing is confirmed.
        var dinosaur = easel.Helper(Pictures.Dinosaur).Animated(Motions.Breathe);
        dinosaur.Name = "Diano";
        dinosaur.Add(new Override_Game_638_InteractionManager());
        // The guides come in at alpha 0 and stay unseen until a tap on the dinosaur fades in the
        // one for the current opportunity.
        var game = stage.Opportunities(
            easel,
            reminders,
            new Override_Game_638_ChallengeController
            {
                DianoCollider = dinosaur.Require<Collider>(),
                dinoHighligter = stage.Glow(dinosaur),
                hintSpriteGameObject = easel.Guides(alpha: 0),
                hintTimeOnTimeline = reminders.Hints.Starts(),
                inactivityTimeOnTimeLine = reminders.ToDraw.Starts(),
                GreenButtonPromptTimeOnTimeline = reminders.ToPress.Starts(),
            },
            new Override_Game_638_DrawingGameManager { gameData = stage.Rules },
            new Override_Game_638_ScreenshotHandler()
        );

        // The controller sets the dinosaur's alpha to 0 at its start, so it would stay invisible
        // without this signal.
        stage.Intro.Before.Signal(game.FadeInDiano).Sound(Sounds.Steps);
        // Needed for every round: a tap disables the collider, and confirming a drawing stops the
        // animator as well. FadeInDiano restarts the animator, and the last signal lets the
        // dinosaur be tapped again.
        stage
            .Every(round => round.Question.Before)
            .Signal(game.EnableBrushInputOnCanvas)
            .Signal(game.FadeInDiano)
            .Signal(() => game.DianoCollider.Enabled = true, "wake the dinosaur");
        stage.Introduce(dinosaur, Pictures.Dinosaur);
        stage.StaysForGallery(dinosaur);
        stage.Ending.Before.Signal(game.EndGameMethod);
    }
}
