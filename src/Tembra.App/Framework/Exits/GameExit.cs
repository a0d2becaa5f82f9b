namespace Tembra.App.Framework.Exits;

/// <summary>The ways out of a game scene.</summary>
public static class GameExit
{
    public static void WithResult() => SceneLoader.Load(Constants.TP_LOADER_SCENE);

    public static void AfterInactivity() => Abandon();

    public static void ByStopSign() => Abandon();

    private static void Abandon()
    {
        BackgroundMusic.Source?.Stop();
        SceneLoader.Load(Constants.TP_LOADER_SCENE);
    }
}
