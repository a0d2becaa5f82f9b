using Tembra.App.Avatars;
using Tembra.Art.Children;
using Tembra.Art.Speech;

namespace Tembra.App.Hub;

/// <summary>The child in the hub, and the ways out of it that depend on who is signed in.</summary>
internal static class PlayingChild
{
    private const string ChildRole = "Child";

    public static bool IsEnglish => Language == Language.English;

    /// <summary>English too while no child is playing.</summary>
    public static Language Language =>
        PlayContext.Store?.play_child_lang >= (int)GameSceneLang.SPAINSH ? Language.Spanish : Language.English;

    /// <summary>The child has signed in with an account of their own, so there is no class to go back to.</summary>
    public static bool HasOwnAccount => PlayContext.Store?.user?.role == ChildRole;

    /// <summary>The child's photo, or their avatar's face when the device has none.</summary>
    public static Sprite Picture =>
        PhotoOf(PlayContext.Store?.getLoginChild()) ?? ChildPortrait.Face(AvatarDataObject.AvatarData2.ToOutfit());

    public static Sprite? PhotoOf(Child? child) =>
        child is null or { picture_path: "" } ? null : DataSaver.loadImageSprite(child.picture_path, $"{child.id}_");

    /// <summary>The child has gone. The next one must not play on under their name.</summary>
    public static void TimeOut(bool toLoadCPScene)
    {
        if (HasOwnAccount)
            UIController.uiController?.GoToSplashAnimationState();
        else
            BackToClass(toLoadCPScene);
        OverlayController.Instance?.CloseDocuments();
    }

    /// <summary>Hands the device on to the next child.</summary>
    public static void BackToClass(bool toLoadCPScene)
    {
        if (PlayContext.Store is { IsChildLock: true })
            UIController.uiController?.GoToChildLogin(toLoadCPScene);
        else
            UIController.uiController?.GoToClassSelection(toLoadCPScene);
    }
}
