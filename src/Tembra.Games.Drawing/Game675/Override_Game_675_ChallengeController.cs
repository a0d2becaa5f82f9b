/*
 * Moves a set of clouds to the right in each frame and sends each one back to the left when it
 * reaches the limit. The hints come from the base class, so the update must pass on to it.
 */
namespace Tembra.Games.Drawing.Game675;

/// <summary>Clouds drift across the sky while the child draws.</summary>
public sealed class Override_Game_675_ChallengeController : HintObjectController
{
    public required IReadOnlyList<SceneObject> clouds;

    /// <summary>In units a second, to the right.</summary>
    public float driftSpeed = 1;

    public required float resetPositionX;
    public required float startPositionX;

    protected override bool ShowsHintAfterEveryQuestion => true;

    protected override void OnUpdate()
    {
        for (var i = 0; i < clouds.Count; i++)
            DriftCloud(clouds[i]);
        base.OnUpdate();
    }

    private void DriftCloud(SceneObject cloud)
    {
        // Scaled by the frame's time, so the speed does not depend on the frame rate. At 0.3 units
        // a second, the 19 units from -9.5 to 9.5 take about 63 seconds.
        var x = cloud.Position.X + driftSpeed * Clock.Delta;
        cloud.Position = cloud.Position with { X = x >= resetPositionX ? startPositionX : x };
    }
}

public sealed class Override_Game_675_DrawingGameManager : OpportunityDrawingManager;

public sealed class Override_Game_675_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_675_GreenButtonManager : OvalHitArea;
