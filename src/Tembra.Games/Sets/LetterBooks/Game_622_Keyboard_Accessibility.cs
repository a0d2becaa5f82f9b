/*
 * Lets the keyboard move among the letters, the slots and the book. A slot records the letter that
 * overlaps it, and the keyboard treats the two as one stop: it walks from the slot but puts the
 * focus on the letter. The four arrow methods share ThroughContainers for this.
 * ReplaceBookElements changes the book's links when it is opened or laid aside.
 */
namespace Tembra.Games.Sets.LetterBooks;

/// <summary>Lies in the middle of a slot, and knows which letter covers it.</summary>
public sealed class Game_622_Latest_ContainerScript : Component, IKeyboardTarget
{
    public const string Tag = "GameOptions";

    public SceneObject? FilledObject { get; private set; }

    protected override void OnOverlap(Collider other)
    {
        if (other.Owner.Tag == FocusTags.GameOptionsDD)
            FilledObject = other.Owner;
    }

    protected override void OnOverlapEnd(Collider other)
    {
        // Only the recorded letter empties the slot. If B comes in before A has left, B is
        // recorded, and A's leaving changes nothing.
        if (other.Owner == FilledObject)
            FilledObject = null;
    }
}

public sealed record Game_622_Latest_ContainerManager(Game_622_Latest_ContainerScript[] Game622GameContainerScripts);

/// <summary>Reaches the book wherever it lies, and a placed letter at its slot instead of its home.</summary>
public sealed class Game_622_Keyboard_Accessibility() : StageKeyboard(new() { CarriesExtras = false })
{
    public required Game_622_Latest_ContainerManager ContainerManger;
    public required LetterBook book;

    /// <summary>The closed book's links while it lies aside.</summary>
    private (SceneObject? Left, SceneObject? Right, SceneObject? Top, SceneObject? Bottom) sideLinks;

    public override SceneObject? LeftKeyPressFunCall() => ThroughContainers(base.LeftKeyPressFunCall);

    public override SceneObject? RightKeyPressFunCall() => ThroughContainers(base.RightKeyPressFunCall);

    public override SceneObject? UpKeyPressFunCall() => ThroughContainers(base.UpKeyPressFunCall);

    public override SceneObject? DownKeyPressFunCall() => ThroughContainers(base.DownKeyPressFunCall);

    // An empty slot can be reached, and a filled one only if its letter can. A letter in a slot
    // counts even where the base refuses it.
    public override bool FunctionForIteration(SceneObject obj) =>
        obj.Tag == Game_622_Latest_ContainerScript.Tag
            ? FunctionForLastOpportunity(obj)
            : base.FunctionForIteration(obj) || ContainerOf(obj) is not null;

    /// <summary>A letter keeps the focus when it is put down.</summary>
    public override void InteractWithDDGameObject()
    {
        // The same key picks up and puts down by turns: the first press finds initDrag false and
        // presses the letter, the second puts it down.
        if (initDrag)
            PutDown(tempHighlightedObject);
        else
            tempHighlightedObject.Input()?.Press();
        initDrag = !initDrag;
    }

    public void ReplaceBookElements(SceneObject bookclosed, bool isbookClicked)
    {
        if (GetIterationReferenceByCurrentOption(bookclosed) is not { } node)
            return;
        // The links are saved before they are overwritten. Calls must alternate, beginning with
        // true: a second true would save the changed links, and a false before any true would
        // clear them all.
        if (isbookClicked)
            sideLinks = (node.leftSideOption, node.rightSideOption, node.topSideOption, node.bottomSideOption);
        // While the book is open, its left link stays, right leads to the left page, and up and
        // down both lead to the green button.
        var button = book.GreenButton.Owner;
        (node.leftSideOption, node.rightSideOption, node.topSideOption, node.bottomSideOption) = isbookClicked
            ? (sideLinks.Left, book.LeftPage, button, button)
            : sideLinks;
    }

    private bool FunctionForLastOpportunity(SceneObject tempObj) =>
        tempObj.Require<Game_622_Latest_ContainerScript>().FilledObject is not { } letter
        || base.FunctionForIteration(letter);

    // Where a letter overlaps two slots, the later one in the array is taken.
    private SceneObject? ContainerOf(SceneObject? letter) =>
        letter is null
            ? null
            : Array
                .FindLast(ContainerManger.Game622GameContainerScripts, container => container.FilledObject == letter)
                ?.Owner;

    private SceneObject? ThroughContainers(Func<SceneObject?> walk)
    {
        var focus = tempHighlightedObject;
        // The base walks on from tempHighlightedObject, so the slot stands in for its letter
        // during the walk, and the letter is put back afterwards.
        tempHighlightedObject = ContainerOf(focus) ?? focus;
        var reached = walk();
        tempHighlightedObject = focus;
        // From a letter in slot 1, a walk that reaches slot 2 gives the letter lying there, or
        // slot 2 itself if it is empty. A walk that reaches nothing leaves the focus where it was.
        return reached?.Get<Game_622_Latest_ContainerScript>()?.FilledObject ?? reached ?? focus;
    }
}
