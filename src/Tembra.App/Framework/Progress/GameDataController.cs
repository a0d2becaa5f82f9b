/*
 * Fills one RawData record over the life of a game scene and returns it at the end. OnCreate notes
 * the clock, OnStart stamps the session and names the game, and RecordData adds named values
 * meanwhile. OnGameEnd then completes the session and, when the progress record is alive, attaches
 * its contents.
 */
namespace Tembra.App.Framework.Progress;

/// <summary>Keeps the session record of the game being played, which the play session sends to the backend.</summary>
public sealed class GameDataController : Component
{
    public static GameDataController? Instance;

    public RawData gameRawData = new();

    private double loadedAt;

    /// <summary>
    /// UTC shifted by the data controller's time difference, or by 0 without a controller.
    /// </summary>
    private static DateTime Now =>
        CommonUtils.WholeSeconds(CommonUtils.GetCurrentTimeInUTC(dataController?.time_zone_difference ?? 0));

    protected override void OnCreate()
    {
        Instance = this;
        loadedAt = Clock.Time;
    }

    protected override void OnStart()
    {
        var session = gameRawData.sessions;
        // Until OnGameEnd runs, the end equals the start. Without a current game, the id and type
        // are left as they are.
        session.started = session.ended = Now;
        if (PlayContext.CurrentGame is { } game)
            (session.game_id, session.game_type) = (game.id, game.game_session_type);
    }

    public void RecordData(string name, IEnumerable<string> values, UDateTime? time = null) =>
        gameRawData.RecordData(name, values, time is null ? Now : CommonUtils.WholeSeconds(time));

    /// <summary>Closes the session record.</summary>
    public RawData OnGameEnd(int percent, GameProgressData? progress)
    {
        var session = gameRawData.sessions;
        session.ended = Now;
        // Counted on Clock from OnCreate, not from the two stamps; the cast drops the fraction, so
        // 92.9 seconds become 92.
        session.duration = (int)(Clock.Time - loadedAt);
        session.percent = Math.Clamp(percent, 0, 100);
        if (progress.IsAlive())
            SetProgressData(progress);
        return gameRawData;
    }

    /// <summary>Hands the progress record to the session record; single answers stay on the device.</summary>
    public void SetProgressData(GameProgressData progress) =>
        gameRawData.progressData = new()
        {
            gameID = progress.gameID,
            startTime = progress.startTime,
            eventData = progress.eventData,
            endTime = progress.endTime,
            oppProgress = progress.oppProgress,
            drawingGameProgress = progress.drawingGameProgress,
            percentage = progress.percentage,
            gameStatus = progress.gameStatus,
        };
}
