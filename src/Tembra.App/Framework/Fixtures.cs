namespace Tembra.App.Framework;

/// <summary>The things that stand in every game, each made by one call while a scene is being built.</summary>
public static class Fixtures
{
    /// <summary>The idle watch, the stop sign, the gear, and the wipe with its stars.</summary>
    public static void AddToGame()
    {
        IdleWatch();
        StopSign();
        Gear();
        Stars();
    }

    public static GameInactivityController IdleWatch()
    {
        var watch = new SceneObject("Inactivity");
        return watch.Add(new GameInactivityController { inactivityAudioSource = watch.Add(new AudioSource()) });
    }

    public static StopButtonController StopSign() => ExitView.StopSign();

    /// <summary>The gear that the screens keep across scenes, or a new one where there is none.</summary>
    public static GearController Gear(SceneObject? parent = null) =>
        World.Find<GearController>(includeInactive: true) ?? SceneObject.Build(() => GearView.Build(parent));

    /// <summary>The circle wipe alone. It opens by itself when the scene starts.</summary>
    public static StarProgressionManager Wipe() => StarView.Wipe();

    /// <summary>The wipe, the star set and the star that a finished game earns.</summary>
    public static StarProgressionManager Stars() => StarView.WipeAndStars();

    /// <param name="isDrawingGame">The button then works only once the child has drawn something.</param>
    public static PulsatingBtn DoneButton(Vector2 position, bool isDrawingGame = false) =>
        ExitView.DoneButton(position, isDrawingGame);

    public static RewardController Rewards() => new SceneObject("Rewards").Add(new RewardController());

    public static AddressableRewardController SharedRewards() =>
        new SceneObject("Rewards").Add(new AddressableRewardController());

    /// <summary>The panel that opens a skill check-up. The scene hides its object when the intro is over.</summary>
    public static EntryExitCloudManager SkillCheckUpPanel() => SkillCheckUpView.Build();
}
