namespace Tembra.Games.Sets.TeaParties;

public static class TeaParty
{
    private const float Top = 0.84f;

    /// <summary>Puts up a small table with tea for two, with its feet at a point.</summary>
    public static SceneObject TeaTable(this Stage stage, Vector2 feet)
    {
        var table = stage.Prop(stage.Furniture.Table(152, 78).OnItsFeet(), feet, order: -5);
        Lay(Pictures.Teapot, 0, size: 0.8f);
        Lay(Pictures.Cup, -0.64f, size: 0.46f);
        Lay(Pictures.Cup, 0.64f, size: 0.46f);
        return table;

        void Lay(Sprite dish, float x, float size) =>
            stage.Prop(dish.OnItsFeet(), feet + new Vector2(x, Top), size, table, order: -4);
    }
}
