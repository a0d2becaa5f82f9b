namespace Tembra.Games.Guided.Sets.TeaParties;

public static class TeaParty
{
    private const float Top = 0.84f;

    /// <summary>Puts up a small table with tea for three, with its feet at a point.</summary>
    public static void TeaTable(this Stage stage, Vector2 feet)
    {
        var table = stage.Prop(stage.Furniture.Table(180, 78).OnItsFeet(), feet, order: -5);
        Lay(Pictures.Teapot, -0.7f, size: 0.76f);
        Lay(Pictures.Cup, 0, size: 0.42f);
        Lay(Pictures.Cup, 0.42f, size: 0.42f);
        Lay(Pictures.Cup, 0.84f, size: 0.42f);

        void Lay(Sprite dish, float x, float size) =>
            stage.Prop(dish.OnItsFeet(), feet + new Vector2(x, Top), size, table, order: -4);
    }
}
