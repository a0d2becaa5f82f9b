namespace Tembra.Games.Mechanics;

/// <summary>For things that an intro or an ending lets the child tap, while the timeline plays on.</summary>
public static class TapInvitations
{
    /// <summary>Gives a prop its script, and a collider that is off until the child is invited.</summary>
    public static SceneObject TappedLater(this SceneObject thing, Component input)
    {
        thing.Touchable().Require<Collider>().Enabled = false;
        thing.Add(input);
        return thing;
    }

    public static Steps OpensToTaps(this Steps steps, SceneObject thing, bool isOpen = true) =>
        steps.Signal(() => thing.Require<Collider>().Enabled = isOpen, $"{(isOpen ? "open" : "close")} {thing.Name}");

    /// <summary>The turn of tapping it, which lasts for as long as its collider is live.</summary>
    public static Turn TapWhileOpen(this SceneObject thing) =>
        new(Move.Tap(thing)) { When = () => thing.Require<Collider>().IsLive };
}
