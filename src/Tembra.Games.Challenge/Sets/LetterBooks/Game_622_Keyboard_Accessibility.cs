/*
 * Lets the keyboard reach the letter book as well as the containers. ContainerKeyboard gets its
 * targets through Containers, while ReplaceBookElements swaps the neighbour links of the closed
 * book's node when the book is clicked and puts them back otherwise.
 */
namespace Tembra.Games.Challenge.Sets.LetterBooks;

/// <summary>A slot, as the keyboard sees it.</summary>
public sealed class Game_622_Latest_ContainerScript : ContainerScript, IKeyboardTarget;

public sealed record Game_622_Latest_ContainerManager(Game_622_Latest_ContainerScript[] Game622GameContainerScripts);

/// <summary>Reaches the book wherever it lies.</summary>
public sealed class Game_622_Keyboard_Accessibility()
    : ContainerKeyboard(new() { CarriesExtras = false, KeepsFocusOnDrops = true })
{
    public required Game_622_Latest_ContainerManager ContainerManger;
    public required LetterBook book;

    /// <summary>The closed book's links while it lies aside.</summary>
    private (SceneObject? Left, SceneObject? Right, SceneObject? Top, SceneObject? Bottom) sideLinks;

    protected override IReadOnlyList<ContainerScript> Containers => ContainerManger.Game622GameContainerScripts;

    // True saves the node's four links before replacing them, and false restores what was saved.
    // Calls have to alternate, true first: a second true would save the book's own links, and a
    // false before any true would clear all four.
    public void ReplaceBookElements(SceneObject bookclosed, bool isbookClicked)
    {
        if (GetIterationReferenceByCurrentOption(bookclosed) is not { } node)
            return;
        if (isbookClicked)
            sideLinks = (node.leftSideOption, node.rightSideOption, node.topSideOption, node.bottomSideOption);
        var button = book.GreenButton.Owner;
        (node.leftSideOption, node.rightSideOption, node.topSideOption, node.bottomSideOption) = isbookClicked
            ? (sideLinks.Left, book.LeftPage, button, button)
            : sideLinks;
    }
}
