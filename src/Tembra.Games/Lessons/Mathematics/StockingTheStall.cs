/*
 * Supplies a fixed set of questions about putting food with its own kind. The facts are the same
 * at every level here, and the base class FactLesson turns them into rounds. Each fact gives its
 * question, hint and explanation, then the right picture, then the wrong ones.
 */
namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child puts peppers and fruit with their own kind. Each level starts at another.</summary>
public sealed class StockingTheStall(int level) : FactLesson(Strand.Classifying, level)
{
    /// <summary>
    /// Shared by the four facts about fruit. The one about peppers has a hint of its own, since
    /// this wording speaks of fruit.
    /// </summary>
    private static readonly Line LookForTheSame = new(
        "Look for the box that has the same fruit.",
        "Busca la caja que tiene la misma fruta."
    );

    public override int Months => ByLevel(37, 41, 45, 49);
    public override Line Title => new("Putting like with like", "Juntar lo que es igual");

    public override Line Invitation => new("Let's sort the food!", "¡Vamos a acomodar la comida!");

    protected override bool IsStory => true;

    /// <summary>
    /// Built on first use and then kept for this lesson object, so later reads get the same list.
    /// The order of the pictures carries meaning: the first must match the question. The pepper
    /// fact has one wrong picture, the others have two. Some wrong ones are commonly of the same
    /// colour as the answer, such as corn and cheese beside the banana, so colour alone does not
    /// settle it.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("Sort the peppers into two baskets.", "Separa los chiles y los pimientos en dos canastas."),
                new("Peppers that look the same go together.", "Los que son iguales van juntos."),
                new(
                    "One basket is for red, and one is for green.",
                    "Una canasta es para los rojos y otra para los verdes."
                ),
                Peppers.Red,
                Pictures.Apple
            ),
            new(
                new("Put the bananas with the other bananas.", "Pon los plátanos con los otros plátanos."),
                LookForTheSame,
                new("Bananas are long and yellow.", "Los plátanos son largos y amarillos."),
                Pictures.Banana,
                Pictures.Corn,
                Pictures.Cheese
            ),
            new(
                new("Put the pineapples with the other pineapple.", "Pon las piñas con la otra piña."),
                LookForTheSame,
                new("Pineapples have pointy leaves on top.", "Las piñas tienen hojas puntiagudas arriba."),
                Pictures.Pineapple,
                Pictures.Carrot,
                Pictures.Pear
            ),
            new(
                new("Put the oranges with the other oranges.", "Pon las naranjas con las otras naranjas."),
                LookForTheSame,
                new("Oranges are round and orange.", "Las naranjas son redondas y anaranjadas."),
                Pictures.Orange,
                Pictures.Carrot,
                Pictures.Pumpkin
            ),
            new(
                new("Put the watermelon and the orange where they belong.", "Pon la sandía y la naranja en su lugar."),
                LookForTheSame,
                new("Each fruit goes with its own kind.", "Cada fruta va con las que son iguales."),
                Pictures.Watermelon,
                Pictures.Broccoli,
                Pictures.Bread
            ),
        ];
}
