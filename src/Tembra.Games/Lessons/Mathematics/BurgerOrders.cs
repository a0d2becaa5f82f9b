/*
 * Turns a fixed order of layers into a round. MakeRound reads the order aloud through Step, keeps
 * its sequence in the right choices, and offers every ingredient that is not in it as a wrong one.
 */
using static Tembra.Games.Lessons.Mathematics.Ingredient;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child follows an order, layer by layer. The right choices are its layers from the bottom up.</summary>
public sealed class BurgerOrders() : Lesson(Strand.Classifying, level: 3)
{
    /// <summary>
    /// Layers run from the bottom up. The bun must come at the end, because Step says "Last" for it
    /// wherever it stands after the first place.
    /// </summary>
    private static readonly Ingredient[][] Orders =
    [
        [Meat, Cheese, Bun],
        [Lettuce, Egg, Bun],
        [Meat, Cheese, Tomato, Lettuce, Bun],
        [Lettuce, Tomato, Egg, Onion, Bun],
        [Onion, Meat, Egg, Cheese, Bun],
    ];

    private static readonly Line Hint = new("Look at the order. What comes next?", "Mira el pedido. ¿Qué sigue?");

    public override int Months => 55;
    public override IReadOnlyList<Lesson> After => [new FollowingDirections(level: 2)];
    public override Line Title => new("Following steps in order", "Seguir pasos en orden");
    public override Line Invitation => new("Let's make each one just right!", "¡Vamos a prepararlas como las piden!");

    protected override Round MakeRound(Dealer dealer)
    {
        var order = Orders[dealer.Index];
        return new()
        {
            Question = new Line("Here is the order.", "Este es el pedido.") + Line.Join(order.Select(Step)),
            Hint = Hint,
            Explanation = new("Every layer is in its place.", "Cada capa está en su lugar."),
            Reminder = Hint,
            Right = [.. order.Select(ChoiceOf)],
            Wrong = [.. Ingredient.All.Except(order).Select(ChoiceOf)],
        };
    }

    /// <summary>
    /// Select passes each layer's index as the place. Lettuce, egg and bun are thus announced with
    /// "First", "Then" and "Last". The place is tested before the bun, so a bun at place 0 would be
    /// "First".
    /// </summary>
    public static Line Step(Ingredient layer, int place) =>
        place == 0 ? new($"First, {layer.The.English}.", $"Primero, {layer.The.Spanish}.")
        : layer == Bun ? new($"Last, {layer.The.English}.", $"Al final, {layer.The.Spanish}.")
        : new($"Then {layer.The.English}.", $"Luego, {layer.The.Spanish}.");

    private static Choice ChoiceOf(Ingredient layer) => new(layer, layer.Picture, Line.Empty);
}
