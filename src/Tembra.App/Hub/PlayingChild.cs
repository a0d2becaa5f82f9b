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
    public static Language Language => ((GameSceneLang)(dataController?.play_child_lang ?? 0)).Spoken;

    /// <summary>The child has signed in with an account of their own, so there is no class to go back to.</summary>
    public static bool HasOwnAccount => dataController?.user?.role == ChildRole;

    /// <summary>The child's photo, or their avatar's face when the device has none.</summary>
    public static Sprite Picture =>
        PhotoOf(dataController?.getLoginChild()) ?? ChildPortrait.Face(AvatarDataObject.AvatarData2.ToOutfit());

    public static Sprite? PhotoOf(Child? child) =>
        child is null or { picture_path: "" } ? null : DataSaver.loadImageSprite(child.picture_path, $"{child.id}_");

    /// <summary>The child has gone. The next one must not play on under their name.</summary>
    public static void TimeOut()
    {
        if (HasOwnAccount)
            uiController?.GoToSplashAnimationState();
        else
            BackToClass();
        overlayController?.CloseDocuments();
    }

    /// <summary>Hands the device on to the next child.</summary>
    public static void BackToClass()
    {
        if (dataController is { IsChildLock: true })
            uiController?.GoToChildLogin();
        else
            uiController?.GoToClassSelection();
    }
}
