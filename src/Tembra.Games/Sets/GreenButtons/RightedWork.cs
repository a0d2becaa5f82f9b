namespace Tembra.Games.Sets.GreenButtons;

/// <summary>
/// The same work is not handed in again while it is explained. But once the host has sent home what was wrong, it may be
/// right, and then the green button takes it at once.
/// </summary>
public sealed class RightedWork(Func<bool> isRight) : Component
{
    /// <summary>To be told whenever the host has sent something home.</summary>
    public static void MayBeHandedIn(SubmitButton button, Func<bool> isRight)
    {
        if (button.Get<RightedWork>() is null)
            button.Owner.Add(new RightedWork(isRight));
    }

    protected override void OnCreate()
    {
        var button = Owner.Require<SubmitButton>();
        var takesPress = button.When!;
        button.When = () => takesPress() || (button.IsLit && isRight() && StaticGameValues.CanClickGameOptions);
    }
}
