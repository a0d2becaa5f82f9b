namespace Tembra.Games.Sets.Ponds;

/// <summary>Ducks that have gone into the house beside the pond.</summary>
public static class DuckHomes
{
    /// <summary>A duck that looks out of its door, hidden at first.</summary>
    public static SceneObject DuckAtHome(this Stage stage, float size, Vector2 house, int door, int doors) =>
        stage.Prop(DuckHouse.Guest(size), house + DuckHouse.Door(door, doors), order: -6).Hidden();

    /// <summary>Where a duck's middle is while it stands before a door.</summary>
    public static Vector2 Before(this SceneObject duck, SceneObject door) =>
        door.Position + Vector2.UnitY * (duck.Picture().Bounds.Size.Y / 2 - DuckHouse.Step - 0.1f);
}
