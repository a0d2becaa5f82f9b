using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Sets.FruitCounting;

/// <summary>Writes the rounds of a game in which fruits are counted before the question.</summary>
public static class FruitStaging
{
    /// <summary>The host is still saying the last number as the question's section starts.</summary>
    private const double LastNumberTime = 1.2;

    private static readonly Line CountThem = new("Tap each fruit to count it.", "Toca cada fruta para contarla.");

    private static readonly Sprite Glow = Composed.Drawn(
        "fruit glow",
        140,
        140,
        s => s.Flat(Forms.Disc(0, 0, 68), Ink.White.Alpha(0.75f))
    );

    /// <summary>A fruit of this round, with its glow and its badge.</summary>
    public static SceneObject Fruit(this Stage stage, StagedRound round, Sprite picture, Vector2 at, float size)
    {
        var fruit = stage.Prop(picture, at, size, round.Group, order: 4).Touchable();
        stage.Prop(Glow, at, size * 1.15f, fruit, order: 3).Picture().Alpha = 0;
        stage.AddBadge(fruit, new Vector2(0.36f * size));
        return fruit;
    }

    /// <summary>Has the child count the fruits, and then asks the round's question.</summary>
    /// <param name="prompt">The section that is to ask for the counting again.</param>
    public static void CountsFirst(
        this Stage stage,
        StagedRound round,
        SceneObject[] fruits,
        Section prompt,
        Section asking
    )
    {
        var game = (FruitCounter)stage.Game;
        foreach (var fruit in fruits)
            fruit.OnTap(() => game.SelectFruit(fruit), when: () => game.CountsFruits);
        stage.ComesFirst(round, fruits.Select(Move.Tap), () => game.canTouchFruits);

        if (round.Number == 1)
            round.Question.After.Demonstrate(Move.Tap(fruits[0]));
        round.Question.Opens(stage, game.AllowFruitTouch).Speech.Say(CountThem);
        prompt.Opens(stage, game.AllowFruitTouch).Speech.Clear().Say(CountThem);
        asking.Before.Wait(LastNumberTime);
        round.Correct.After.Signal(game.ResetFruitCount);
        round.Skip.After.Signal(game.ResetFruitCount);
    }
}
