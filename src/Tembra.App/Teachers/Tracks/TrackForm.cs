/*
 * Holds the editable track of one class at a time and turns it into a request. The constructor
 * indexes the known tracks by class, picks a starting class and loads its values through
 * ApplyTrack. From then on a change in the picker goes through ChangeClass, which asks before
 * edits are dropped. Unsaved edits are found by comparing the current Values with the text kept in
 * applied, so ApplyTrack has to refresh that text whenever it fills the controls.
 */
using System.Globalization;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Tracks;

/// <summary>
/// The class, dates and domains of a learning track. Each class brings its own track, or the defaults.
/// </summary>
internal sealed class TrackForm : Card
{
    private const string DateFormat = "yyyy-MM-dd";

    private readonly ClassPicker picker = ClassPicker.OfWorkingSchool();
    private readonly DateBox start_clt_dp = new();
    private readonly DateBox end_clt_dp = new() { Placeholder = "Choose a date" };
    private readonly Notice validationText = new() { Background = null, Padding = new(0, 6, 0, 0) };
    private readonly List<(int Id, CheckBox Toggle)> domainToggles;
    /// <summary>
    /// Keyed by class id; a class that is missing here gets the defaults in ApplyTrack.
    /// </summary>
    private readonly Dictionary<int, ClassIds> classDomainMap = [];
    private readonly Teacher teacher;
    /// <summary>
    /// The serialized Values as they stood when the shown class was loaded, which is the baseline
    /// for HasChanges.
    /// </summary>
    private string applied = "";

    /// <summary>The class whose track the form shows.</summary>
    private ClassRoom? shown;

    public TrackForm(Teacher teacher, CustomLearningTrack CLTData, List<Domain> domains)
    {
        this.teacher = teacher;
        domainToggles = domains.ConvertAll(domain => (domain.id, new CheckBox(domain.name)));
        // Should a class id occur twice, the later track replaces the earlier one instead of
        // throwing.
        foreach (var track in CLTData.customLearningTrackData.SelectMany(school => school.classes))
            classDomainMap[track.class_id] = track;
        // Checks again only while a message is showing, so that nobody is faulted before the first
        // attempt to save, yet the message goes as soon as the dates are right.
        start_clt_dp.Changed = end_clt_dp.Changed = _ =>
        {
            if (validationText.Text != "")
                ValidateDates();
        };
        var domainList = new Scroller
        {
            MaxHeight = 168,
            Padding = new(Space.Medium, Space.Tiny),
            Offset = new(-Space.Medium, 0),
            Children =
            [
                new Grid
                {
                    Columns = 3,
                    Gap = Space.Small,
                    Children = [.. domainToggles.Select(row => row.Toggle)],
                },
            ],
        };
        var schools = teacher.getAllSchools(showEmptySchools: false);
        var end = new Column { Children = [new FormField("End date", end_clt_dp), validationText] };
        var missing = Layout.Pair(new Spacer(), new Footnote("A class is listed once it has children with photos."));
        // The note appears when at least one class has no children or belongs to a school that is
        // not offered. With no classes at all TrueForAll is true, and the note stays hidden.
        missing.Visible = !teacher.classrooms.TrueForAll(room =>
            room.childs.Count > 0 && schools.Exists(school => school.school_id == room.class_school_id)
        );
        Children =
        [
            new Column { Gap = Space.Small, Children = [picker.Fields(), missing] },
            Layout.Pair(new FormField("Start date", start_clt_dp), end),
            new Column { Children = [new Label("Domains", TypeScale.Label), domainList] },
        ];

        // The picker needs its class before ApplyTrack reads it. The handler is attached last, so
        // that ChangeClass cannot run before shown and applied are set.
        var (selectedSchoolId, selectedClassId) = StartingChoice(CLTData);
        picker.Offer(schools, selectedSchoolId, selectedClassId);
        ApplyTrack();
        picker.Changed = ChangeClass;
    }

    public ClassRoom? Class => picker.Class;

    /// <summary>Whether the class's track has been changed since it was shown.</summary>
    public bool HasChanges => shown is not null && Values != applied;

    public DateTime? EndDate => end_clt_dp.Date;

    /// <summary>Gives the end date the keyboard, to be corrected.</summary>
    public void CorrectEndDate() => Focus.Select(end_clt_dp);

    /// <summary>
    /// The toggles keep a fixed order, so equal choices give equal text. Switching a domain off and
    /// on again therefore does not count as a change.
    /// </summary>
    private string Values => Json.Serialize((object[])[TextOf(start_clt_dp.Date), TextOf(EndDate), selectedDomains]);

    private List<DomainIds> selectedDomains =>
        [.. domainToggles.Where(row => row.Toggle.IsOn).Select(row => new DomainIds { domain_id = row.Id })];

    /// <summary>
    /// Also updates the message and the look of both boxes. A comparison with a null date is false,
    /// so a blank start or end is refused too.
    /// </summary>
    public bool ValidateDates()
    {
        var valid = EndDate >= start_clt_dp.Date;
        validationText.Text = valid ? "" : "Choose an end date that is on or after the start date.";
        start_clt_dp.Look = end_clt_dp.Look = valid ? Looks.Field : Looks.FaultyField;
        return valid;
    }

    /// <summary>
    /// Needs a chosen class and school, and throws without them. Dates should have passed
    /// ValidateDates first, because a blank one is sent as an empty text.
    /// </summary>
    public CustomLearningTrackPostRequest ToRequest() =>
        new()
        {
            class_id = Class!.classroom_id,
            school_id = picker.School!.school_id,
            start_date = TextOf(start_clt_dp.Date),
            end_date = TextOf(EndDate),
            domains = selectedDomains,
            userId = teacher.id,
            organization_id = teacher.organization_id,
        };

    private static string TextOf(DateTime? date) => date?.ToString(DateFormat, CultureInfo.InvariantCulture) ?? "";

    /// <summary>
    /// Only the part before the T is parsed, so a time or zone cannot move the day:
    /// 2031-04-09T22:00:00Z gives 9 April 2031. Null or unreadable text gives null.
    /// </summary>
    private static DateTime? DateOf(string? text) =>
        DateTime.TryParse(text?.Split('T')[0], CultureInfo.InvariantCulture, out var date) ? date : null;

    /// <summary>The class saved last, or else the first with a track, or else that of the child chosen last.</summary>
    private (int School, int Class) StartingChoice(CustomLearningTrack tracks)
    {
        // The pair (-1, -1) means that nothing was remembered, and it is also the result when no
        // other choice is found. If school 4 has no classes and school 7 has classes 12 and 15,
        // the second choice is (7, 12).
        var remembered = (
            Preferences.GetInt(PlayerPrefsConstants.RecentlySelectedSchoolIdCLT, -1),
            Preferences.GetInt(PlayerPrefsConstants.RecentlySelectedClassIdCLT, -1)
        );
        return remembered != (-1, -1) ? remembered
            : tracks.customLearningTrackData.Find(one => one.classes.Count > 0) is { } school
                ? (school.school_id, school.classes[0].class_id)
            : teacher.RecentClass() is { } room ? (room.class_school_id, room.classroom_id)
            : remembered;
    }

    private void ChangeClass()
    {
        // Stops when the picker is back on the class already shown, as after a refusal, so its
        // edits are not overwritten.
        if (Class?.classroom_id == shown?.classroom_id)
            return;
        // The picker already holds the new class here, while shown is still the old one until
        // ApplyTrack runs. That is how a refusal can offer the old class again with the edits
        // untouched.
        if (!HasChanges || shown is not { } before)
            ApplyTrack();
        else
            Prompts.Ask(
                "Choose Another Class",
                $"Are you sure?\nWhat you have changed for {before.name} will not be saved.",
                "Continue",
                "Go Back",
                ApplyTrack,
                refused: () =>
                    picker.Offer(
                        teacher.getAllSchools(showEmptySchools: false),
                        before.class_school_id,
                        before.classroom_id
                    ),
                losesWork: true
            );
    }

    private void ApplyTrack()
    {
        shown = Class;
        // Without a class, the id -1 is looked up, which normally finds no track and so leads to
        // the defaults.
        var track = classDomainMap.GetValueOrDefault(Class?.classroom_id ?? -1);
        start_clt_dp.Date = DateOf(track?.start_date) ?? Clock.Now;
        end_clt_dp.Date = DateOf(track?.end_date);
        // Without a track every domain is switched on; a track switches on just those it lists.
        foreach (var (id, toggle) in domainToggles)
            toggle.IsOn = track?.domains.Exists(domain => domain.domain_id == id) ?? true;
        // Has to come after all the controls are filled, or the fresh values would count as the
        // adult's changes.
        applied = Values;
    }
}
