using Tembra.App.Avatars.Photos;
using Tembra.App.Screens.Overlay;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers;

/// <summary>
/// What the grown-ups' screens have in common: the way back, the keyboard, the photo screen and the time-out.
/// </summary>
public abstract class TeacherScreen<TArguments> : BaseState<TArguments>
{
    private const string WayOut = "Return to Teacher Area";

    protected static Teacher Account => dataController.user ?? new Teacher();

    /// <summary>The school keeps this adult's class lists, so children are neither added nor renamed here.</summary>
    protected static bool IsRosterUser => Account.is_roster || StoredSignIn.IsWithCode;

    /// <summary>Left alone, a screen that shows children's details gives way to the children's own.</summary>
    protected virtual bool TimesOut => true;

    /// <summary>While an account is being set up there is no class to give way to.</summary>
    protected virtual bool IsOnboarding => false;

    public sealed override void OnStateEnter()
    {
        base.OnStateEnter();
        Owner.Add(new TabManager());
        if (TimesOut)
            TimeOutAfter(IdleMinutes, OnInteractionTimeOut);
        AddUIFunctions();
    }

    /// <summary>Presses the button that leads back, whichever the page has.</summary>
    public override void OnBackKey()
    {
        if (controller.backButton.Visible)
            controller.backButton.Click();
        else
            World.FindByName(WayOut)?.Get<Button>()?.Click();
    }

    public virtual void OnInteractionTimeOut()
    {
        overlayController.popUpWindow.Hide();
        overlayController.childLockPopup.CloseChildLockPopup();
        overlayController.SetSchoolChange(false);
        if (IsOnboarding)
            controller.LogOut();
        else
            controller.GoToClassSelection();
    }

    protected static void OfferBack(Action? goBack) =>
        (controller.backButton.Visible, controller.backButton.Clicked) = (goBack is not null, goBack);

    protected static void GoToControlPanel() => controller.GoToTeacherControlPanelState();

    protected static Button TeacherAreaButton(Action leave) => new SecondaryButton(WayOut) { Clicked = leave };

    protected static void PlayUnlessLocked(ChildLockFunctionality.ChildLockState origin)
    {
        if (dataController.IsChildLock)
            overlayController.childLockPopup.ShowChildLockPopUp(origin);
        else
            controller.GoToSplashAnimationState();
    }

    /// <summary>Fills the page.</summary>
    protected abstract void AddUIFunctions();

    /// <summary>Replaces what the page shows, and starts the keyboard afresh.</summary>
    protected void Show(Element panel)
    {
        Page.Children = [panel];
        Focus.Select(FirstFocus);
    }

    /// <param name="done">Gets null when the adult cancels.</param>
    protected TakePhotoState GoToPhotoTake(PhotoAdditionState purpose, int userId, Action<NewPhoto?> done) =>
        TakePhotoState.Open(
            Owner,
            purpose,
            userId,
            (saved, path, picture) =>
            {
                // The picture is all that is needed, and children's portraits must not pile up in the data folder.
                if (path != "")
                    CommonUtils.DeleteFile(path);
                done(saved && picture is not null ? new NewPhoto(picture) : null);
            }
        );

    protected override void OnEnable() => TabManager.OnFocusChange += OpenFocusedList;

    protected override void OnDisable() => TabManager.OnFocusChange -= OpenFocusedList;

    /// <summary>Tab opens the list or the calendar on which it lands.</summary>
    private static void OpenFocusedList() => (Focus.Selected as PopupField)?.Open();
}

/// <summary>One of the grown-ups' screens that is entered without arguments.</summary>
public abstract class TeacherScreen : TeacherScreen<object?>;
