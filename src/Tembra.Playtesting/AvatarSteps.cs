using Tembra.App.Avatars;
using Tembra.App.Avatars.Dressing;

namespace Tembra.Playtesting;

/// <summary>Ways through the avatar's screens, for tests and screenshots.</summary>
public static class AvatarSteps
{
    public static MasterAvatarCollection Catalogue(this TestApp app) => app.Store.masterAvatarCollection!;

    public static MasterAvatarStyle Style(this TestApp app, string name) =>
        AvatarRecords.Categories.SelectMany(app.Catalogue().Styles).Single(style => style.name == name);

    /// <summary>The look that the backend holds for a child.</summary>
    public static AvatarDataObject SavedLook(this TestApp app, int childId)
    {
        var look = new AvatarDataObject();
        look.ReadRecord(app.Await(() => new ChildService().GetAvatar(childId)).Data![0], app.Catalogue());
        return look;
    }

    /// <summary>Saves the default look as the playing child's avatar, with those rewards won but not worn.</summary>
    public static void GiveAvatar(this TestApp app, params string[] rewards)
    {
        var record = AvatarDataObject.Default().ToRecord(app.Store.play_child_id_login, app.Catalogue());
        foreach (var reward in rewards.Select(app.Style))
            record
                .getAvatarItemByMasterId(reward.master_avatar_item_id)!
                .avatarStyle.Add(new() { master_avatar_style_id = reward.id });
        app.Store.play_child_avatar = new ChildAvatar
        {
            avatar = app.Await(() => new ChildService().SetAvatar(record)).Data!,
        };
    }

    /// <summary>Waits for a cloud of avatar creation to have come up.</summary>
    public static void AwaitCloud(this TestApp app, string name)
    {
        app.RunUntil(() => World.FindByName(name) is not null);
        app.Run(1);
    }

    /// <summary>Answers the three questions of avatar creation, by the places of their clouds.</summary>
    public static void CreateAvatar(this TestApp app, int hair = 0, int color = 0, int skin = 0)
    {
        foreach (var cloud in new[] { $"Hair {hair}", $"Hair color {color}", $"Skin {skin}" })
        {
            app.AwaitCloud(cloud);
            app.Tap(cloud);
        }
    }

    public static void EnterDressingRoom(this TestApp app, DressingRoomMode mode = DressingRoomMode.NORMAL)
    {
        app.Router.GoToDressingRoomState(mode);
        app.RunUntil(() => World.FindByName("Done") is not null);
        app.Step();
    }

    /// <summary>Opens a style's category, turns to its page and taps its tile.</summary>
    public static void TryOn(this TestApp app, string styleName)
    {
        const int mostPages = 5;
        var style = app.Style(styleName);
        app.Tap($"{style.Category}");
        for (var page = 0; page < mostPages && World.FindByName($"{style.id}") is null; page++)
            app.Tap("Next page");
        app.Tap($"{style.id}");
    }

    /// <summary>Presses done twice and waits for the room to have gone.</summary>
    public static void LeaveDressingRoom(this TestApp app)
    {
        app.Tap("Done");
        app.Run(1);
        app.Tap("Done");
        app.RunUntil(() => World.Find<DressingRoomStateNew>() is null);
        app.Step(2);
    }
}
