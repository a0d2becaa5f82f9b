namespace Tembra.Games.Mechanics;

public static class HandInStaging
{
    /// <summary>Keeps a green button dim, and deaf, until there is something to hand in.</summary>
    public static SceneObject DimUntil(this SceneObject button, Func<bool> hasWork)
    {
        button.Get<InteractionManager>()?.When = hasWork;
        button.Add(new LitByWork { HasWork = hasWork });
        return button;
    }
}
