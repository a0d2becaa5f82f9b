namespace Tembra.Games.Challenge.Shared;

/// <summary>For endings that end in a tap, which a child may also leave to the game.</summary>
internal static class Farewells
{
    /// <summary>Seconds for which a tap is awaited.</summary>
    public const double Patience = 6;

    /// <summary>Makes a section the game's last, in place of the ending.</summary>
    public static Section EndsGame(this Section section, Stage stage)
    {
        section.End = () => stage.Game.uniGameControllerInstance.EndGameAnimFinished();
        return section;
    }

    /// <summary>Lets an object be touched from here on, or no more.</summary>
    public static Steps Touches(this Steps steps, SceneObject thing, bool allowed) =>
        steps.Signal(() => thing.Require<Collider>().Enabled = allowed, $"{(allowed ? "open" : "close")} {thing.Name}");
}
