/*
 * Sets up a single-round drawing game whose question is answered by the story told before it.
 * Build creates the manager, paint and audio parts and passes them to SingleDrawing, while
 * ActStory lays the figures out and schedules their moves on the intro's timeline. The lines Walk,
 * Rain and Shelter serve twice: spoken one by one in the intro, and joined in Story as the clip
 * the audio manager repeats on request.
 */
namespace Tembra.Games.Drawing.Game534;

/// <summary>At the waterfall the child hears of a snail in the rain, and paints what kept her dry.</summary>
public sealed class Game534Scene()
    : DrawingScene(
        534,
        Setting.Waterfall,
        new DrawFromAStory(
            level: 2,
            new("What kept the snail dry?", "¿Qué protegió al caracol de la lluvia?"),
            Motifs.Mushroom with
            {
                Model = Pictures.Snail.With(Sheltered),
            }
        )
    )
{
    /// <summary>The shadow of what is to be drawn keeps the snail dry.</summary>
    private static readonly Sprite Sheltered = Composed.Painted(
        "snail under something",
        150,
        Thing.Size,
        canvas =>
        {
            // The silhouette goes first, so that the snail drawn next lies on top of the gray
            // shape and stays visible.
            canvas.DrawFitted(
                Pictures.Mushroom.Sprite.Silhouette(Palette.Gray),
                Composed.Around(12, 0, Thing.Size, Thing.Size)
            );
            canvas.DrawFitted(Pictures.Snail, Composed.Around(-40, 36, 48, 48));
        }
    );

    private static readonly Line Walk = new(
        "One day a little snail went for a walk.",
        "Un día, un caracolito salió a pasear."
    );
    private static readonly Line Rain = new("Then it began to rain!", "¡Entonces empezó a llover!");
    private static readonly Line Shelter = new(
        "The snail crept under a big mushroom, and stayed nice and dry.",
        "El caracol se metió debajo de un hongo grande, y no se mojó."
    );

    protected override Line Story => Walk + Rain + Shelter;

    protected override int RoundCount => 1;

    protected override void Build(Stage stage)
    {
        // Kept in a variable because the easel and SingleDrawing must both get the same instance.
        var paint = new Game_534_Override_PaintManger();
        var manager = new DrawingGameManager
        {
            gameData = stage.Rules,
            isDrawingGameWithNewUI = true,
            introAnimObject = ActStory(stage),
        };
        // The story clip passed here is the one the audio manager compares against when it decides
        // whether a clip may be repeated.
        stage.SingleDrawing(
            stage.PaintingEasel(paint),
            paint,
            manager,
            new Game_534_DrawingAudioManager { gameStory = stage.Clip(Story) },
            new Game_534_PulsatingBtn(),
            new Game_534_DrawingGamePlaySFXClip { sfxClip = Sounds.Whoosh }
        );
        stage.Intro.After.Signal(() => HostedPaintManager.ChangeMouthSprite(1), "keep the hands still");
    }

    /// <summary>The intro shows the story as it is told.</summary>
    private SceneObject ActStory(Stage stage)
    {
        const float Ground = -3.3f;
        var tale = new SceneObject("Story", stage.Play);
        stage.Standing(Pictures.Mushroom, new(1.6f, Ground), size: 5, tale);
        var snail = stage.Standing(Pictures.Snail, new(-4.4f, Ground), size: 1.1f, tale, order: 2);
        snail.Scale = new Vector2(-1, 1);
        var rain = stage.Prop(Pictures.Rain, new(-2, 2.2f), size: 3.2f, tale).Animated(Motions.Bob);
        // Starts invisible; the timeline below fades it in after the first sentence and before the
        // rain is spoken of.
        rain.Opacity = 0;

        // The order of the calls ties each move to its sentence. The snail goes from x -4.4 to -2
        // and later to 0.1, close to the mushroom at 1.6, and the rain ends at that same x of 1.6,
        // above the mushroom.
        stage
            .Intro.Speech.Move(snail, new(-2, Ground), seconds: 3)
            .Say(Walk)
            .Fade(rain, 1)
            .Sound(Sounds.Rain)
            .Say(Rain)
            .Move(snail, new(0.1f, Ground), seconds: 2)
            .Move(rain, new(1.6f, 3.1f), seconds: 2)
            .Say(Shelter + Lesson.Invitation);
        return tale;
    }
}
