/*
 * Answers the GET requests under master/ from the options, the catalogue and the database, in the
 * names and nesting that the application reads. Map registers the routes; the game list is made
 * once and shared, while the other replies are put together on request. Only Settings reads the
 * database. Many ids are positions in a list, counted from 1, and come back in the class and child
 * forms to be stored, so the order of those lists matters beyond the reply.
 */
using System.Text.Json;
using Tembra.Server.Play;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Catalogue;

/// <summary>The reference data that the application fetches before anybody has signed in.</summary>
internal sealed class MasterEndpoints(
    Database db,
    Site site,
    PictureStore pictures,
    Curriculum curriculum,
    BackendOptions options
) : IEndpoints
{
    /// <summary>The links of the application, each with the part of the guide that it opens.</summary>
    private static readonly (string Setting, string Section)[] Pages =
    [
        ("TEMBRA_VIEW_REPORTS_URL", GuidePage.Reports),
        ("TEMBRA_VIEW_REPORTS_URL_CHILD", GuidePage.Reports),
        ("TEMBRA_ADD_CHILD_URL", GuidePage.Children),
        ("TEMBRA_VIEW_CHILD_URL", GuidePage.Children),
        ("TEMBRA_GET_TRAINING_URL", GuidePage.FirstSteps),
        ("TEMBRA_GET_TRAINING_URL_CHILD", GuidePage.FirstSteps),
        ("TEMBRA_EDIT_TEACHER_PROFILE_URL", GuidePage.Profile),
        ("B2C_HOME_USER_URL", GuidePage.Children),
        ("B2C_HOME_USER_URL_CHILD", GuidePage.Children),
        ("GET_HELP_FAQ", GuidePage.FirstSteps),
        ("GET_HELP_REPORT_PROBLEM", GuidePage.Problem),
        ("no_internet_kelbo_server_url", ""),
        ("no_internet_kelbo_Web_Address", ""),
    ];

    public void Map(Api api)
    {
        api.Get("master/settings", _ => Settings(), anonymous: true);

        // The largest reply is the same throughout a run, and is made while the application is still starting.
        var games = Task.Run<object>(() => JsonSerializer.SerializeToElement(CurriculumReply.Of(curriculum)));
        // The task itself is shared: an early request waits for it and later ones get the finished
        // element. Serializing to an element also runs the curriculum's lazy queries once, instead
        // of on each request. If the task fails, it stays failed for the rest of the run.
        api.GetOpen("master/game", () => games);
        api.GetOpen("master/avatar", () => Task.FromResult(Avatars()));
        api.GetOpen("master/milestones", () => Task.FromResult(Milestones()));
        api.GetOpen("master/classroomimages", () => Task.FromResult(Classrooms()));
        api.GetOpen("master/childform", () => Task.FromResult(ChildForm()));
    }

    private object Settings()
    {
        var settings = new Dictionary<string, string>
        {
            ["api_domain"] = site.Api,
            ["assets_url"] = site.Content,
            ["web_ip_config_url"] = site.AddressEcho,
            ["net_speed_ping_url"] = site.SpeedTest,
            ["EMAIL_FROM"] = Outbox.Sender,
            ["ENABLE_TEMBRA_ACTIVITY_LOGGING"] = "1",
            ["DRESSINGROOM_SUBMIT"] = "1",
            ["DRESSINGROOM_FORCEEXIT"] = "2",
            ["DRESSINGROOM_INACTIVITY"] = "3",
            ["TEMBRA_INACTIVITY_SESSION"] = "4",
            ["GAME_EXIT_VIA_STOP_SIGN"] = "5",
        };
        // An empty section leaves the plain home address.
        foreach (var (name, section) in Pages)
            settings[name] = site.Home + section;
        // This has to come last, since a later value replaces an earlier one: an entry for
        // "GET_HELP_FAQ" takes the place of the guide link set above. A name that has no default
        // is simply added.
        foreach (var (name, value) in options.MasterSettings)
            settings[name] = value;

        // Messages are stored as JSON text. Parsing them puts JSON values into the reply where the
        // raw text would arrive as quoted strings; a row that is not valid JSON throws.
        return new
        {
            masterSettings = settings.Select(setting => new { name = setting.Key, value = setting.Value }),
            masterMessageSettings = db.Query($"SELECT json FROM messages ORDER BY id")
                .Select(row => JsonElement.Parse(row.Text("json"))),
        };
    }

    /// <summary>
    /// The whole wardrobe hangs on one avatar. Category repeats its id 1 as master_avatar_id, so
    /// the two have to change together.
    /// </summary>
    private object Avatars() =>
        new
        {
            masterAvatars = new[]
            {
                new
                {
                    id = 1,
                    name = "Child",
                    is_default_visible = 1,
                    masterAvatarItem = options.Wardrobe.Select(Category),
                },
            },
        };

    /// <summary>
    /// A reward is sent with is_default_visible 0, other styles with 1. Blocked categories travel
    /// as one string: 2 and 5 become "2,5", and none gives an empty string. A style without an icon
    /// gets an empty address.
    /// </summary>
    private object Category(WardrobeCategory category) =>
        new
        {
            id = category.Id,
            name = category.Name,
            is_default_visible = 1,
            master_avatar_id = 1,
            avatar_item_icon = "",
            masterAvatarStyle = category.Styles.Select(style => new
            {
                id = style.Id,
                name = style.Name,
                is_default_visible = style.IsReward ? 0 : 1,
                avatar_style_icon = pictures.Url(style.Icon?.Name),
                master_avatar_item_id = category.Id,
                asset_index = style.AssetIndex,
                blocked_master_avatar_item_id = string.Join(',', style.Blocks),
                masterAvatarSubStyle = style.Colours.Select(colour => Colour(colour, style)),
            }),
        };

    /// <summary>
    /// A colour repeats the asset index of its style, so variants of one style differ in their two
    /// colours and not in the asset.
    /// </summary>
    private object Colour(WardrobeColour colour, WardrobeStyle style) =>
        new
        {
            id = colour.Id,
            name = colour.Name,
            is_default_visible = 1,
            avatar_sub_style_icon = "",
            main_color = colour.Main,
            highlight_color = colour.Highlight,
            master_avatar_style_id = style.Id,
            asset_index = style.AssetIndex,
        };

    /// <summary>
    /// A world's id is its position, so reordering Journey.Worlds renumbers both lists. A
    /// transition has the id of the world it leads to: if the second world is "Forest", transition
    /// 2 reads "To the Forest".
    /// </summary>
    private static object Milestones() =>
        new
        {
            worldZones = Journey.Worlds.Select(
                (world, index) =>
                    new
                    {
                        id = index + 1,
                        world_zone = world.Name,
                        host_character = world.Host,
                    }
            ),
            transitions = Journey.Worlds.Select(
                (world, index) => new { id = index + 1, transition_name = $"To the {world.Name}" }
            ),
        };

    /// <summary>
    /// Classes store the image and curriculum ids given here, and ClassEndpoints checks them
    /// against the lengths of the same lists. Moving or removing an entry therefore changes what
    /// the numbers already stored stand for.
    /// </summary>
    private object Classrooms() =>
        new
        {
            classroomImages = Numbered(pictures.Classes),
            classroomCurriculum = Choices.Numbered(Choices.Curricula),
            schoolImages = Numbered(pictures.Schools),
        };

    /// <summary>
    /// Counting from 1 leaves 0 outside the list; ClassEndpoints accepts it as an image id too.
    /// </summary>
    private IEnumerable<object> Numbered(IEnumerable<ServedPicture> list) =>
        list.Select((picture, index) => new { id = index + 1, url = pictures.Url(picture.Name) });

    /// <summary>
    /// ChildEndpoints limits the form's answers by the lengths of these same arrays, with 0 allowed
    /// besides. The stored answers are positions, so an entry inserted in the middle would shift
    /// those after it.
    /// </summary>
    private static object ChildForm() =>
        new
        {
            genders = Choices.Numbered(Choices.Genders),
            ethnicities = Choices.Numbered(Choices.Ethnicities),
            mainEthnicities = Choices.Numbered(Choices.MainEthnicities),
            IEP_IFSPs = Choices.Numbered(Choices.SupportPlans),
            grades = Choices.Numbered(Choices.Grades),
        };
}
