using Tembra.Engine.UI;

namespace Tembra.App.Spares;

/// <summary>
/// Counts down the wait before a new verification code may be asked for, and then releases the button.
/// </summary>
public sealed class TimerScript : Component
{
    public required Label text;
    public Button? btn_SendNewCode;

    /// <summary>In seconds.</summary>
    public int maxTime = 180;

    private int timeLeft;

    public void StartTimer()
    {
        CancelCalls();
        timeLeft = maxTime;
        btn_SendNewCode?.Interactable = false;
        Tick();
        Every(1, Tick);
    }

    protected override void OnEnable() => StartTimer();

    protected override void OnDisable() => CancelCalls();

    private void Tick()
    {
        if (timeLeft < 0)
            return;

        text.Text = $"{timeLeft / 60:00}:{timeLeft % 60:00}";
        if (timeLeft-- == 0)
            btn_SendNewCode?.Interactable = true;
    }
}
