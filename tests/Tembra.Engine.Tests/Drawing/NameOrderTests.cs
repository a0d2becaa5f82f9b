/*
 * Sorts a shuffled list of names with NameOrder.Instance and expects accents and capitals to count
 * only between otherwise equal names, like Chloe and Chloé.
 */
using Tembra.Engine.Drawing.Text;

namespace Tembra.Engine.Tests.Drawing;

public sealed class NameOrderTests
{
    [Fact]
    public void Accents_and_capitals_do_not_put_a_name_out_of_its_place() =>
        Assert.Equal(
            ["ana", "Ángela", "Ben", "Chloe", "Chloé", "Chloë", "Nuria", "Ñusta", "Zoe"],
            new[] { "Zoe", "Ángela", "Chloë", "Ñusta", "Ben", "Chloé", "Nuria", "ana", "Chloe" }.Order(
                NameOrder.Instance
            )
        );
}
