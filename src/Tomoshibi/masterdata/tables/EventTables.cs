/*
 * Describes timed events and the tabs of their mission boards, joined by eventId, so one event can
 * have several tabs.
 */
namespace Tomoshibi;

/// <summary>Events for a limited time.</summary>
public sealed class MstEvent : MasterTable<MstEvent, MstEvent.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public SPEventType type;
        public string name = "";
        public int imageId;
        public string detail = "";
        public string startAt = "";
        public string endAt = "";
        /// <summary>
        /// Kept apart from startAt and endAt, so an event can be on display before it starts or
        /// after it ends.
        /// </summary>
        public string displayStartAt = "";
        public string displayEndAt = "";
    }
}

public enum SPEventType { None, Panel, Quest }

/// <summary>Tabs of an event's mission board.</summary>
public sealed class MstEventPanel : MasterTable<MstEventPanel, MstEventPanel.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int eventId;
        public int step;
        public string name = "";
        /// <summary>
        /// Five fixed columns, so a tab names at most five groups.
        /// </summary>
        public int param1, param2, param3, param4, param5; // groups of missions
        public string startAt = "";
        public string endAt = "";
    }
}
