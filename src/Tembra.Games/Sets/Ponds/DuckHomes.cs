namespace Tembra.Games.Sets.Ponds;

/// <summary>Ducks that have gone into the house beside the pond.</summary>
public static class DuckHomes
{
    /// <summary>A duck that looks out of its door, hidden at first.</summary>
    public static SceneObject DuckAtHome(
        this Stage stage,
        Vector2 house,
        int door,
        int doors,
        float size = DuckHouse.Guest
    )
    {
        var place = house + DuckHouse.Door(door, doors);
        var standing = place + Vector2.UnitY * (size - DuckHouse.Guest) / 2;
        var duck = stage.Prop(Pictures.Duck, standing, size, order: -6).Animated(Motions.Breathe).Hidden();
        stage.Prop(DuckHouse.Room, place, parent: duck, order: -7);
        return duck;
    }
}
