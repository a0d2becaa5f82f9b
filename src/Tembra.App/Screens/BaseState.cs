using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>
/// A screen. Mark it with <see cref="ScreenOfAttribute"/> and fill its <see cref="Page"/> when it is entered.
/// One that the router made is destroyed after its exit.
/// </summary>
public abstract class BaseState : Component
{
    /// <summary>After so long a grown-up's page that is left alone gives way to the children's.</summary>
    protected const int IdleMinutes = 5;

    /// <summary>Where the keyboard starts, and returns to when a page over the screen closes.</summary>
    public virtual Control? FirstFocus => null;

    /// <summary>
    /// Whether children use it. There the small print asks for a grown-up, and a wait shows the rocket.
    /// </summary>
    public virtual bool IsForChildren => false;

    /// <summary>False once the screen has gone on to another, as it may from within its own entry.</summary>
    protected bool IsCurrent => controller.stateManager.CurrentScreen == this;

    // A screen whose scene can be started by itself has neither, and asks first.
    protected static UIController controller => uiController!;

    protected static OverlayController overlayController => OverlayController.Instance!;

    /// <summary>The whole stage, for the screen's controls.</summary>
    protected Element Page => Get<Element>() ?? Owner.Add(new Canvas { Order = UIRoot.OwnCanvasOrder });

    /// <summary>Takes away any "Please wait..." that the step before left.</summary>
    public virtual void OnStateEnter() => overlayController?.HideText();

    public virtual void OnStateExit() { }

    /// <summary>Backspace or Delete, when no field or dialog has the keyboard.</summary>
    public virtual void OnBackKey() { }

    /// <summary>The left Control or Command key, when no field or dialog has the keyboard.</summary>
    public virtual void OnControlKey() { }

    internal virtual void Receive(object? arguments) { }

    /// <summary>
    /// Acts when nobody has used the screen for that long, and closes the pages and the gate that lie over it.
    /// </summary>
    protected void TimeOutAfter(int minutes, Action timeOut) =>
        Owner.Add(
            new ScreenInactivity
            {
                timeOutLimit = minutes,
                timeOutEvent = () =>
                {
                    overlayController?.CloseDocuments();
                    overlayController?.parentalGateController.Hide();
                    timeOut();
                },
            }
        );
}

/// <summary>A screen to which the router hands something before it is entered.</summary>
public abstract class BaseState<TArguments> : BaseState
{
    public TArguments Arguments { get; protected set; } = default!;

    internal override void Receive(object? arguments) => Arguments = (TArguments)arguments!;
}
