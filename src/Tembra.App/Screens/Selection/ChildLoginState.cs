/*
 * Lets a child sign in by photo in two steps on the same screen. Entering it collects the children
 * on offer and shows them all; touching one leads to a shuffled handful that includes it. The same
 * photo again starts play, while another one returns to the full choice. The child lock narrows
 * this: it takes away the way back from the first step and, outside a family, leaves one child to
 * choose.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Speech;

namespace Tembra.App.Screens.Selection;

/// <summary>A child finds their own photo among the class, and then once more among a few, to be sure.</summary>
[ScreenOf(UIState.childLoginState)]
public sealed class ChildLoginState : SelectionState
{
    private const int SecondStepTiles = 4;

    private static readonly Line audioClipChildLogin1 = new(
        "Find your picture and touch it.",
        "Busca tu foto y tócala."
    );
    private static readonly Line audioClipChildLogin2 = new(
        "Touch your picture one more time.",
        "Toca tu foto una vez más."
    );

    /// <summary>
    /// Filled on entry and read by both steps, so the photos are loaded once for each visit.
    /// </summary>
    private List<(Child Child, Sprite Photo)> children = [];

    private static bool IsFamily => Account.role is UserRole.Parent or UserRole.HomeUser;

    /// <summary>
    /// The dashboard forgets the locked child. The lock then waits for the next one who chooses their photo.
    /// </summary>
    private static bool IsLocked => dataController.IsChildLock && dataController.getLoginChild() is not null;

    /// <summary>
    /// In a family the lock leaves all the children on offer and only removes the way back from the
    /// first step.
    /// </summary>
    private static bool OffersOnlyOne => IsLocked && !IsFamily;

    /// <summary>
    /// Coming back from the second step, the way further back is offered only where it leads to a choice.
    /// </summary>
    private static bool HasOtherClasses =>
        Account.GetCurrentSelectedClassroomsWithAtLeastOneChildWithPhoto().Count != 1
        || !(
            Account.GetAllSchoolIDsWithAtLeastOneClass().Count == 1
            || Account.role == UserRole.Parent
            || Account.is_roster
        );

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        AddChildLoginDatainUI();
        // Must follow the filling of the list, which it shows. A single class with children leaves
        // nothing to go back to.
        ShowEveryone(offersBack: Account.GetAllClassroomsWithAtleastOneChild().Count != 1);
        dataController.FlushUploadQueues();
    }

    protected override void OnInteractionTimeOut()
    {
        // Lifted before the base class handles the timeout, so that its handling already runs
        // without the lock.
        dataController.IsChildLock = false;
        base.OnInteractionTimeOut();
    }

    private static IEnumerable<TileGrid.Choice> Choices(
        IEnumerable<(Child Child, Sprite Photo)> offered,
        Action<Child> choose
    ) =>
        offered.Select(one => new TileGrid.Choice(
            one.Child.id,
            one.Child.first_name,
            one.Photo,
            () => choose(one.Child)
        ));

    private static void Play(Child child)
    {
        dataController.BeginPlay(child.id);
        controller.GoToChildLoadingState();
    }

    /// <summary>Under the child lock only that child is offered, with or without a photo.</summary>
    private void AddChildLoginDatainUI()
    {
        var room = Account.getClassroom(dataController.play_classroom_id);
        // A family chooses among the children of all its classes, others only within the class
        // being played. If that class is not found, the list is empty. The photo filter covers
        // both of these cases, but not the locked child.
        var offered = OffersOnlyOne
            ? new[] { dataController.getLoginChild() }.OfType<Child>()
            : (IsFamily ? Account.classrooms.SelectMany(each => each.childs) : room?.childs ?? []).Where(child =>
                child.picture_path != ""
            );
        children = [.. offered.Select(child => (child, CachedPicture.Of(child)))];
        if (OffersOnlyOne)
            return;

        Settings.DebugLog(
            IsFamily
                ? "in AddChildLoginDatainUI || PARENT or B2C || assign done "
                : $"in AddChildLoginDatainUI || Teacher || assign done : classroom_id: {room?.classroom_id}"
        );
        children.ForEach(one => Settings.DebugLog($"in AddChildLoginDatainUI Childs: Item name{one.Child.id}"));
        // Takes the first child of the class itself, who may lack a photo and so not be on offer.
        if (room?.childs is [var first, ..])
            dataController.recentlyUsedChildId = $"{first.id}";
    }

    private void ShowEveryone(bool offersBack)
    {
        Show(
            "Find Your Picture",
            audioClipChildLogin1,
            Choices(children, SetChildLogin2),
            OffersOnlyOne ? "Child lock is on. A grown-up can turn it off on the dashboard." : ""
        );
        OfferBack(offersBack && !IsLocked, () => controller.GoToClassSelection());
    }

    private void SetChildLogin2(Child chosen)
    {
        var others = children.FindAll(one => one.Child.id != chosen.id);
        Chance.Shuffle(others);
        // Three others at most join the chosen child, so a class of two gives two tiles. The first
        // shuffle varies who the others are; without the second, the right photo would always come
        // last.
        var few = others.Take(SecondStepTiles - 1).Append(children.Find(one => one.Child == chosen)).ToList();
        Chance.Shuffle(few);
        few.ForEach(one => Settings.DebugLog($"in SetChildLogin2 Childs: Item name{one.Child.id}"));

        Show("Touch Your Picture Again", audioClipChildLogin2, Choices(few, OnClickChildPhoto));
        OfferBack(true, OnClickBackButton);

        void OnClickBackButton() => ShowEveryone(HasOtherClasses);

        void OnClickChildPhoto(Child second)
        {
            if (second.id == chosen.id)
                Play(chosen);
            else
                OnClickBackButton();
        }
    }
}
