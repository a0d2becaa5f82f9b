/*
 * Adds a closing scene to the counting game: a second after the last objects start to leave, the
 * child is cheered, a puff plays and the picture fades in.
 */
namespace Tembra.Games.Drawing.Game488;

/// <summary>When the last objects have gone, a closing picture appears in a puff.</summary>
public sealed class Game_488_Override_ChallengeController : CountingController
{
    private const double ClosingDelay = 1;

    public required SpriteRenderer EndGameSegmentImage;
    public required Poof PoofMiddleOfScreen;

    protected override void OnLastObjectsLeaving()
    {
        base.OnLastObjectsLeaving();
        // The picture must start out transparent for the fade to show. Clearing the drawing is
        // chained to the end of the fade, so the child's number stays until the picture is fully
        // there.
        After(
            ClosingDelay,
            () =>
            {
                Celebrate();
                PoofMiddleOfScreen.Play();
                EndGameSegmentImage.FadeTo(1, SlowFadeTime).Then(ClearDirtOnGreenButtonClick);
            }
        );
    }
}

public sealed class Game_488_Override_DrawingGameManager : OpportunityDrawingManager;

public sealed class Game_488_Override_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_488_Override_PaintManger() : LineOnlyPaintManager(0.35f);
